// The heading of a group of legend spells.
sealed class SpellSelectTitleSeperator : Component
{
    /// <summary>
    /// The component carries no data. It marks the object, so that SelectLegendSpellMenu can find
    /// the separators among the list's cards.
    /// </summary>
    public static SceneObject Create(string term)
    {
        var title = Texts.Name(term, Place.Center(0, 24), color: Palette.Second, size: 18);
        // The title takes just the width of its text and leaves the rest of the row to the line.
        title.Label.Fit = Fit.Width;
        var line = new SceneObject("Line", Place.Center(0, 2)) { new Image { Color = Palette.Hint.Fade(0.4f) } };
        return new SceneObject("Separator", Place.Center(0, 36))
        {
            new SpellSelectTitleSeperator(),
            new Row
            {
                Spacing = Space.Medium,
                Padding = new(Space.Small, 0),
                Align = new(0, 0.5f),
            },
            title,
            line.Wide(),
        }.Wide();
    }
}
