// Cuts a bar into pieces of the same health, so that players see how much there is of it.
public sealed class HealthMarks : Component
{
    const float Piece = 250;
    const int Most = 16;

    public required SceneObject[] marks;

    float shownFor;

    // On the inside of a bar.
    public static HealthMarks Create(SceneObject inside)
    {
        var marks = new SceneObject[Most];
        for (int i = 0; i < Most; i++)
            inside.Add(marks[i] = new("Mark", new() { Size = new(1.5f, 0) }) { new Image { Color = Palette.Ink.Fade(0.6f) } });
        var all = new HealthMarks { marks = marks };
        inside.Add(all);
        return all;
    }

    public void Show(float maxHealth)
    {
        if (maxHealth == shownFor)
            return;
        shownFor = maxHealth;
        for (int i = 0; i < marks.Length; i++)
        {
            float share = (i + 1) * Piece / maxHealth;
            marks[i].Active = share < 1;
            (marks[i].Place!.AnchorMin, marks[i].Place!.AnchorMax) = (new(share, 0.6f), new(share, 1));
        }
    }
}
