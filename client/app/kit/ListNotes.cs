/// <summary>The placeholders that a list shows while it is empty or loading.</summary>
static class ListNotes
{
    public static SceneObject Empty(string term) =>
        new("Empty", Place.Fill(Space.Wide, 0, Space.Wide, 0))
        {
            Texts.Body(term, Place.Fill(), TextAlign.Center, Palette.Second, size: 18),
        };

    public static SceneObject Loading()
    {
        var spinner = Kit.Spinner(Place.Center(32, 32));
        var word = Texts.Name("Loading…", Place.Center(0, 24), color: Palette.Second, size: 18);
        word.Label.Fit = Fit.Width;
        return Stacks.Row("Loading", Place.Fill(), Space.Medium, spinner, word);
    }
}
