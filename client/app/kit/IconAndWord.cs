/// <summary>Keeps an icon and the word behind it in the middle. Both get smaller when they have no room.</summary>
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

    /// <summary>Menus may write the word anew at any time, and a layout may decide the width.</summary>
    protected override void LateStep()
    {
        if (Owner.Size.X <= Gap || measure.Text == word.Text && room == Owner.Size.X)
            return;
        (measure.Text, room) = (word.Text, Owner.Size.X);
        word.Size = measure.Size * MathF.Min(1, (room - Gap) / (measure.Measured.X + measure.Size * IconByLetters));
        icon.Place!.Size = new(word.Size * IconByLetters);
    }
}
