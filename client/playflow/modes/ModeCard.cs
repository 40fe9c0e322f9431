// A card for one game mode: a picture with the name and description along its lower edge.
static class ModeCard
{
    public const float Width = 610,
        Height = 292;

    const float Gap = 16,
        BandHeight = 84;

    // Four cards fill the screen.
    public static SceneObject Board(params SceneObject[] cards) =>
        new("Modes", Place.Center(2 * Width + Gap, 2 * Height + Gap))
        {
            new Grid(Width, Height) { Columns = 2, Spacing = new(Gap) },
            new OneByOne(),
            cards,
        };

    // The whole card can be pressed.
    public static SceneObject Create(string term, string description, Picture picture, Action action)
    {
        var card = Create(term, description, picture, Buttons.Second("CHOOSE", Place.Center(160, 56), action));
        card.Add(new QuorvaleButton(action) { PressedScale = 0.98f });
        return card;
    }

    public static SceneObject Create(string term, string description, Picture picture, SceneObject buttons)
    {
        picture.PrepareFor(Width, priority: 1); // so that the menu does not open without it
        var size = buttons.Place!.Size;
        buttons.Place = Place.Right(14, 0, size.X, size.Y);
        var about = Texts.Body(description, Place.Fill(18, 40, size.X + 26, 4), color: Palette.Second, size: 14);
        about.Label.VerticalAlign = VerticalAlign.Top;
        var view = MatchPicture.Create(Place.Fill(), picture, kept: Vector2.Zero);
        view.Children[0]
            .Add(
                new SceneObject("Band", Place.Bottom(0, 0, Width - 10, BandHeight))
                {
                    new Image { Color = Palette.Night.Fade(0.88f) },
                    Texts.Heading(term, Place.TopLeft(18, 9, Width - size.X - 54, 30)),
                    about,
                    buttons,
                }
            );
        return new(term, Place.Center(Width, Height)) { new TouchArea(), view };
    }
}
