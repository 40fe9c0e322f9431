// The in-match menu with the settings and the resign button. The match keeps running.
public sealed class PauseMenu : MatchWindow
{
    const string Exit = "PauseMenuExit";
    const float ExitTime = 0.4f;

    public required Label resignButtonText;
    public required SceneObject restartButton;
    public required DropDown dropDown;
    public required AreYouSureMenu question;

    /// <summary>
    /// On closing, the window swells to 1.03 of its size in 0.12 seconds, then shrinks to 0.8 while
    /// the whole menu fades, over the rest of the 0.4 seconds.
    /// </summary>
    public PauseMenu()
        : base(Exit, ExitTime) =>
        motions.States.Add(
            new(Exit, ExitTime)
            {
                { "Window", Aspect.Scale, 1.03f, Ease.Out, 0, 0.12f },
                { "Window", Aspect.Scale, 1.03f, 0.8f, Ease.In, 0.12f },
                { "", Aspect.Alpha, 0, Ease.In, 0.12f },
            }
        );

    protected override void Created() => question.Init();

    protected override void FirstStep()
    {
        // ResignButton makes the same test, so the label and what the button does agree.
        if (Game.IsSpectating())
            resignButtonText.Text = Localization.Localize("QUIT");
        // A match whose IsMultiplayer is null passes too, since only true is excluded. Without a
        // match or a level there is nothing to start again, so the button is hidden.
        restartButton.Active = Game.match is { Level: not null, IsMultiplayer: not true } && !Game.IsSpectating();
    }

    protected override void Activated()
    {
        // Index 0 is "30" and 1 is "60", the order in which PauseScreen.Create lists the choices.
        // ChangeTargetFPS reads the index the same way, so all three must change together.
        dropDown.SetQuietly(QuorvaleSettings.IsHighFPS() ? 1 : 0);
        base.Activated();
    }

    public static void ChangeTargetFPS(int value) => QuorvaleSettings.SetIsHighFPS(value == 1);

    // Closes the confirmation, this menu, another window, the shop, the quick chat or the wheel of orders, whichever is open; otherwise it
    // may open this menu.
    public static void PressEscape(SceneObject menu, bool opens)
    {
        // The order matters. The question lies inside this menu, so it is tried first; one that
        // can't be closed is passed over and the menu closes instead. This menu is itself a
        // MatchWindow, so it is handled before the search for other windows.
        if (menu.Active && AreYouSureMenu.instance is { overlayMenu.canBeClosed: true } question)
            question.CloseMenu();
        else if (menu.Active)
            menu.Find<PauseMenu>()!.CloseAnimation();
        else if (World.Find<MatchWindow>() is { } window)
            window.CloseAnimation();
        else if (CommandHud.instance is { isShopping: true } hud)
            hud.CloseShop();
        else if (Hud.instance?.chatPanel is { Owner.IsActive: true } chat)
            chat.Toggle();
        else if (CommandWheel.instance is { } wheel && wheel.IsShowing())
            wheel.CloseMenu();
        else if (opens)
            menu.Active = true;
        else
            return;
        // Reached only if something was opened or closed, since the last branch returns.
        ButtonSound.Play();
    }

    static string Question =>
        OnboardingManager.IsPlayingFirstMatches
            ? "Do you want to give up your first match? Nobody will tell, and the next one is waiting."
            : "Do you want to give up this match?";

    public static void ResignButton()
    {
        // A spectator has nothing to give up and leaves without being asked. The confirmed answer
        // looks up Game.instance again, because the game may be gone by then.
        if (Game.IsSpectating())
            Game.instance!.LeaveGame();
        else
            AreYouSureMenu.Show(Localization.Localize(Question), () => { }, () => Game.instance?.LeaveGame());
    }

    // Resigns and starts the same level again. The game is disabled meanwhile, so that it ignores the match's end and a second press.
    public static void RestartButton()
    {
        // Enabled doubles as the lock: it is cleared before the first request, so a second press
        // stops here.
        if (Game.instance is not { Enabled: true } game || Game.match is not { Level: { } level } match)
            return;
        var endScreen = game.gameOverScreen;
        game.Enabled = false;
        game.gameOverScreen = null;
        // If resigning fails, the match goes on, so the game is enabled and gets its end screen
        // back. If resigning works but the new start fails, there is no match to return to and the
        // player goes to town. A match without a difficulty takes the one in PlayMenu.
        MatchApi.UserSelfResignedMatch(
            match.Key,
            _ =>
                MatchApi.StartLevelWithDifficulty(
                    level.VersionedLevelId,
                    match.Difficulty ?? PlayMenu.difficulty,
                    Enter,
                    (_, _) => game.BackToTown()
                ),
            (_, _) =>
            {
                game.Enabled = true;
                game.gameOverScreen = endScreen;
            }
        );
    }

    static void Enter(Match? match)
    {
        // The request can succeed and still bring no match.
        if (match == null)
        {
            Game.instance?.BackToTown(); // the old match is already resigned
            return;
        }
        SFSManager.Disconnect(); // from the old match
        ConnectToGameController.ConnectToGame(match);
    }

    public static void AutoWinCheatButton() => SFSManager.Send("debugCommand", new Fields(1).Put("c", "winCheat"));
}
