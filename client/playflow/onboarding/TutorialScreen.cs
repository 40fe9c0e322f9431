// Builds the window with the tutorial's levels.
static class TutorialScreen
{
    const int Levels = 3;

    const float Gap = 20,
        CardsWidth = Levels * (TutorialLevelCard.Width + Gap) - Gap,
        Width = CardsWidth + 2 * Space.Wide + 8,
        Height = 578;

    public static SceneObject Create()
    {
        var scroll = new ScrollView { IsHorizontal = true };
        var cards = new SceneObject("Cards", Place.Top(0, 84, CardsWidth, TutorialLevelCard.Height))
        {
            scroll,
            new SceneObject("Content", Place.Left(0, 0, CardsWidth, TutorialLevelCard.Height))
            {
                new Row { Spacing = Gap },
                Several.Of(Levels, TutorialLevelCard.Create),
            },
        };
        var fill = new Place { AnchorMin = Vector2.Zero, AnchorMax = new(0, 1) };
        var bar = ProgressBar.Track("gold", Place.Bottom(0, 48, CardsWidth - 80, 22), fill);
        for (int i = 0; i <= Levels; i++)
            bar.Add(ProgressNotchCard.Create((float)i / Levels));
        var menu = new TutorialOverlay { progressBar = fill, scrollRect = scroll };
        menu.closeButton = Buttons.Close(Place.TopRight(16, 10, 46, 46), menu.CloseMenu);
        var overlay = new SceneObject("Tutorial", Place.Fill())
        {
            menu,
            new Group(),
            Motions.Window(),
            Frames.Behind(menu.CloseMenu),
            new SceneObject("Window", Place.Center(Width, Height))
            {
                Kit.Piece("window"),
                Kit.Icon("flag", Place.TopLeft(26, 12, 42, 42)),
                Texts.Heading("TUTORIAL", Place.TopLeft(79, 0, 500, 66)),
                menu.closeButton,
                cards,
                bar,
            },
        };
        overlay.Active = false;
        return overlay;
    }
}
