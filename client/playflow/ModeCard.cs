using Quorvale.Ui;

/// One kind of match to choose: a picture, its name, and what it is like.
static class ModeCard
{
    public const float Width = 286,
        Height = 430;

    const float PictureHeight = 164;

    /// Without an action its parts are what can be pressed.
    public static SceneObject Create(string term, string description, Picture picture, Action? action, params SceneObject[] parts)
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
        if (action != null)
        {
            card.Add(new QuorvaleButton(action) { PressedScale = 0.98f });
            card.Add(Buttons.Second("CHOOSE", Place.Bottom(0, 20, 200, 58), action));
        }
        foreach (var part in parts)
            card.Add(part);
        return card;
    }
}
