// Tells the player why the game cannot start.
static class StartTroubleScreen
{
    /// <summary>
    /// Only builds the notice; `LoadingController` spawns it after it has deactivated the loading
    /// bar's parent.
    /// </summary>
    public static SceneObject Create(Exception error)
    {
        var reason = Texts.Paragraph("", TextAlign.Center, Palette.Second, size: 18);
        reason.Label.Text = Explain(error);
        var quit = Buttons.Main("QUIT", Place.Center(260, 68), () => Host.Current.IsClosing = true);
        return Frames.Notice("Start trouble", 1, 620, "warning", "The game cannot start", reason, quit);
    }

    /// <summary>
    /// Localizes the advice before the names fill its placeholders, so the lookup gets the unfilled
    /// text. Other errors show their own message as it is.
    /// </summary>
    static string Explain(Exception error) =>
        error is DataFolderException trouble ? string.Format(Localization.Localize(trouble.Advice), trouble.Names) : error.Message;
}
