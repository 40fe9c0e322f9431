// Shows a code with which another machine gets this account.
sealed class SendAccountMenu : Component
{
    const float DotsPerSecond = 5;

    static readonly string[] dots = [".", "..", "..."];

    public required Label codeText,
        note;

    /// <summary>
    /// Set when a code arrives. Step then stops writing dots over it.
    /// </summary>
    bool hasCode;

    protected override void Activated()
    {
        hasCode = false;
        ShowDots();
        note.Text = Localization.Localize("Receiving link code ...");
        UserApi.CreateLinkCode(answer => Received(answer?.Code ?? ""), (_, message) => Failed(message));
    }

    protected override void Step()
    {
        if (!hasCode)
            ShowDots();
    }

    /// <summary>
    /// Moves on five times a second and wraps around: at 1.4 seconds, 1.4 * 5 is 7, and 7 % 3 picks
    /// the second entry, "..".
    /// </summary>
    void ShowDots() => codeText.Text = dots[(int)MathF.Round(Time.Now * DotsPerSecond) % dots.Length];

    void Received(string code)
    {
        hasCode = true;
        codeText.Text = code;
        note.Text = Localization.Localize("Enter this code on the other device. It works once, for ten minutes.");
    }

    void Failed(string message)
    {
        // The answer may come after the player has left this page, who must then not be
        // interrupted or sent back to the options.
        if (!IsRunning || hasCode)
            return;
        MessagePrompt.ShowMessage(message);
        LinkDeviceMenu.instance?.ShowOptions();
    }
}
