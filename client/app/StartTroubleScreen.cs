// Says why the game cannot start. Only the player can mend that.
static class StartTroubleScreen
{
    public static SceneObject Create(Exception error)
    {
        var reason = Texts.Paragraph("", TextAlign.Center, Palette.Second, size: 18);
        reason.Label.Text = Explain(error);
        return new("Start trouble", Place.Fill())
        {
            new Canvas { Order = 1 },
            new Image { Color = Palette.Darkness },
            new SceneObject("Window", Place.Center(620, 0))
            {
                Kit.Piece("window-plain"),
                new Column
                {
                    Fit = Fit.Height,
                    Align = new(0.5f, 1),
                    Spacing = Space.Large,
                    Padding = new(32, 32, 32, 28),
                },
                Kit.Icon("warning", Place.Center(72, 72)),
                Texts.Heading("The game cannot start", Place.Center(556, 30), TextAlign.Center),
                reason,
                Buttons.Main("QUIT", Place.Center(260, 68), () => Host.Current.IsClosing = true),
            },
        };
    }

    static string Explain(Exception error) =>
        error is DataFolderException trouble ? string.Format(Localization.Localize(trouble.Advice), trouble.Names) : error.Message;
}
