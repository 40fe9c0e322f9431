/// <summary>Centres an icon and the label after it, and shrinks both if they do not fit.</summary>
sealed class IconAndWord(SceneObject icon, Label word) : Component
{
    const float Gap = 6,
        IconByLetters = 1.6f;

    readonly TextBlock measure = new() { Size = word.Size };
    float room;

    public static void Put(SceneObject face, string iconName, SceneObject word)
    {
        float letters = word.Label.Size;
        var icon = Kit.Icon(iconName, Place.Center(letters * IconByLetters, letters * IconByLetters));
        word.Place = Place.Center(0, letters);
        word.Label.Fit = Fit.Width;
        face.Add(new Row { Align = new(0.5f), Spacing = Gap });
        face.Add(new IconAndWord(icon, word.Label));
        face.Add(icon);
    }

    // Checked every frame: a menu may change the text at any time, and a layout may change the width.
    protected override void LateStep()
    {
        if (Owner.Size.X <= Gap || measure.Text == word.Text && room == Owner.Size.X)
            return;
        measure.Text = word.Text;
        room = Owner.Size.X;
        word.Size = measure.Size * MathF.Min(1, (room - Gap) / (measure.Measured.X + measure.Size * IconByLetters));
        icon.Place!.Size = new(word.Size * IconByLetters);
    }
}
