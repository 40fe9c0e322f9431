// Divides a bar with a tick at every fixed amount of health, so that players can judge the maximum.
public sealed class HealthMarks : Component
{
    const float HealthPerMark = 250;
    const int MaxMarks = 16;

    public required SceneObject[] marks;

    float shownFor;

    // `inside` is the bar's inner area.
    public static HealthMarks Create(SceneObject inside)
    {
        var marks = new SceneObject[MaxMarks];
        for (int i = 0; i < MaxMarks; i++)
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
            float share = (i + 1) * HealthPerMark / maxHealth;
            marks[i].Active = share < 1;
            marks[i].Place!.AnchorMin = new(share, 0.6f);
            marks[i].Place!.AnchorMax = new(share, 1);
        }
    }
}
