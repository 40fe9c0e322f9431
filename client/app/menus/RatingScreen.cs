/// <summary>
/// Builds the rating window for RatingAndReviewMenu and returns it inactive. Create makes the
/// labels, stars and answer buttons, hands them to the menu, and only then wires the buttons, since
/// their actions are the menu's own methods. Pressing a star calls SetStar, whose trigger starts
/// one of the two motions added here, and either motion reveals the rate button.
/// </summary>
static class RatingScreen
{
    const int Stars = 5;

    public static SceneObject Create()
    {
        var header = Texts.Paragraph("How do you like the game?", TextAlign.Center, size: 22);
        header.Label.Weight = Weight.Bold;
        var subtitle = Texts.Paragraph("Give it as many stars as it deserves.", TextAlign.Center, Palette.Second);
        // Five slots of 68 make the row 340 wide.
        var stars = new SceneObject("Stars", Place.Center(Stars * 68, 64)) { new Row() };
        for (int i = 1; i <= Stars; i++)
            stars.Add(new SceneObject($"Star {i}", Place.Center(68, 64)) { Kit.Icon("star"), new TouchArea() });
        var later = Buttons.Second("Remind me later", Place.Center(270, 60));
        // The label is empty because SetStar writes it before the button appears.
        var rate = Buttons.Main("", Place.Center(290, 68));
        var menu = new RatingAndReviewMenu
        {
            headerText = header.Label,
            subtitleText = subtitle.Label,
            rateButtonText = rate.Label,
            stars = [.. stars.FindAllBelow<Image>()],
        };
        for (int i = 1; i <= Stars; i++)
        {
            // Each action needs its own copy: the loop has a single i, which is 6 once it ends, so
            // every star would pass 6 to SetStar.
            int count = i;
            stars.Children[i - 1].Add(new QuorvaleButton(() => menu.SetStar(count)));
        }
        later.Button.Action = menu.RemindMeLater;
        rate.Button.Action = menu.RateNow;
        // Hidden until a star is chosen, so RateNow cannot be pressed without a rating.
        rate.Active = false;
        var motions = Motions.Window();
        // Both states switch the rate button on; a new state for another answer must do so too, or
        // the player could not confirm it.
        motions.States.Add(
            new("SelectedHigh", 0.3f) { { "Stars", Aspect.Scale, 1.15f, 1, Ease.Overshoot }, { 0, () => rate.Active = true } }
        );
        motions.States.Add(new("SelectedLow", 0.3f) { { "Stars", Aspect.Y, -8, 0, Ease.Overshoot }, { 0, () => rate.Active = true } });
        var screen = new SceneObject("Rating", Place.Fill())
        {
            menu,
            new Group(),
            motions,
            Frames.Behind(menu.TapBlockerButton),
            new SceneObject("Window", Place.Center(644, 0))
            {
                Kit.Piece("window-plain"),
                new Column
                {
                    Fit = Fit.Height,
                    Align = new(0.5f, 1),
                    Spacing = 20,
                    Padding = new(32, 32, 32, 28),
                },
                header,
                subtitle,
                stars,
                new SceneObject("Answers", Place.Center(580, 68))
                {
                    new Row { Spacing = 20, Align = new(0.5f) },
                    later,
                    rate,
                },
            },
        };
        screen.Active = false;
        return screen;
    }
}
