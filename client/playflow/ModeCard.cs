/// One kind of match to choose: a picture, its name, and what it is like.
static class ModeCard
{
    public const float Width = 286,
        Height = 430;

    const float PictureHeight = 164;

    /// The parts are what can be pressed, at the lower edge.
    public static SceneObject Create(string term, string description, Picture picture, params SceneObject[] parts)
    {
        var about = Texts.Body(description, Place.Top(0, PictureHeight + 66, Width - 40, 90), TextAlign.Center, Palette.Second);
        about.Label.VerticalAlign = VerticalAlign.Top;
        var card = new SceneObject(term, Place.Center(Width, Height))
        {
            Kit.Piece("panel"),
            MatchPicture.Create(Place.Top(0, 10, Width - 20, PictureHeight), picture),
            Texts.Heading(term, Place.Top(0, PictureHeight + 26, Width - 32, 30), TextAlign.Center),
            about,
        };
        foreach (var part in parts)
            card.Add(part);
        return card;
    }

    public static SceneObject Choice(string term, Action action) => Buttons.Second(term, Place.Bottom(0, 20, 200, 58), action);
}
