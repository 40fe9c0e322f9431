/// Keeps an icon and the word behind it in the middle. The word's letters get smaller when both have no room.
sealed class IconAndWord(Label word) : Component
{
    const float Gap = 6;

    readonly TextBlock measure = new() { Size = word.Size };

    public static void Put(SceneObject face, string icon, SceneObject word)
    {
        float letters = word.Label.Size;
        word.Place = Place.Center(0, letters);
        word.Label.Fit = Fit.Width;
        face.Add(new Row { Align = new(0.5f), Spacing = Gap });
        face.Add(new IconAndWord(word.Label));
        face.Add(Kit.Icon(icon, Place.Center(letters * 1.6f, letters * 1.6f)));
    }

    /// Menus may write the word anew at any time.
    protected override void LateStep()
    {
        if (measure.Text == word.Text)
            return;
        measure.Text = word.Text;
        float room = Owner.Size.X - Owner.Children[0].Size.X - Gap;
        word.Size = measure.Size * MathF.Min(1, room / measure.Measured.X);
    }
}
