// The match's start-up, per-frame update and shutdown.
public sealed partial class Game
{
    public bool IsOver => gameOverScreen is { Owner.IsActive: true };

    protected override void Created()
    {
        if (!TryRegister())
            Owner.DestroyNow();
    }

    protected override void FirstStep()
    {
        Every(1, UpdateFPS);
        Every(10, FirstView.Keep);
        camera = Camera.Main;
        HideFog();
        DevSettingsMenu.isInGameServerDebugMode = false;
        // Emptied before Listen sends "ready", because effects of the new match can arrive from
        // then on.
        Effect.effectMap.Clear();
        waitingForOpponent?.Active = true;
        Listen();
        Host.Current.TargetFrameRate = QuorvaleSettings.GetTargetFPS();
        ClosePauseMenu();
        LevelManager.LoadLevel(match?.Level);
        // A missing, zero or negative value fails the pattern and leaves the ratio as it is.
        if (Tuner.GetGameParameter("ellipseRatio").Number is > 0 and var ratio)
            ELLIPSE_RATIO = ratio;
        Run(LoadLegendModels());
    }

    protected override void Step()
    {
        ReportTime();
        if (Input.WasPressed(Keys.M))
            LogCommandCounts();
        SmoothFrameRate();
        // Closes 30% of the remaining gap each frame, so a pause slows the match through 0.7, 0.49
        // and 0.343 towards 0. Once the end screen is up, the scale is left alone.
        if (!IsOver)
            Time.Scale = float.Lerp(Time.Scale, isPaused ? 0 : 1, 0.3f);
        State.Update();
        if (IsServerSilent)
        {
            LoseConnection();
            // Going on could reach the connection check below and report the same loss twice.
            return;
        }
        UseDeveloperKeys();
        time += Time.Step;
        ShowTime();
        // Comes before the input branches, so neither Escape nor the chat key is handled without a
        // valid connection. After the end of the match a closed connection no longer sends the
        // player away.
        if (!isValidConnection(andHasRoom: true) && !IsOver)
            LoseConnection();
        else if (Input.WasPressed(Keys.Escape) && pauseMenu != null && !IsOver)
            PauseMenu.PressEscape(pauseMenu, opens: IsReady() && (!IsInTutorial() || IsSpectating())); // not unseen behind the loading screen
        else if (state == STATE.PLAY)
        {
            waitingForOpponent?.Active = false;
            if (Input.WasPressed(Keys.Enter))
                Chat.instance?.ToggleChat();
        }
    }

    static void HideFog()
    {
        if (FogOfWar.instance.Exists())
            FogOfWar.instance.Owner.Active = false;
    }

    // Players resign; spectators just leave.
    public void LeaveGame()
    {
        if (IsSpectating())
            BackToTown();
        else
        {
            Tracker.Track(Event.command_resign);
            // A missing loadout or user list counts as fewer than two users here.
            if (loadout?.Users is not { Count: >= 2 })
                Time.Scale = 1;
            SFSManager.Send("resign", new(0));
        }
        ClosePauseMenu();
    }

    public void ClosePauseMenu() => pauseMenu?.Active = false;

    public void BackToTown() => Scene.Load(Scene.SCENE.Town);

    protected override void Destroyed()
    {
        // A duplicate that failed to register in Created must not reset the time scale that the
        // registered match is using.
        if (!IsRegistered)
            return;
        // The scale outlives this object: leaving a paused match would otherwise keep the next
        // scene at a standstill.
        Time.Scale = 1;
        StopListening();
    }
}
