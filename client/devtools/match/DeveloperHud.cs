// Builds what developers have on the screen during a match, and their page of the pause menu.
static class DeveloperHud
{
    const float SwitchWidth = 302,
        SwitchHeight = 48,
        ButtonWidth = 260,
        ButtonHeight = 56;

    /// <summary>
    /// The slider's ends: effects at a quarter of their size, and at three times their size.
    /// </summary>
    const float SmallestEffects = 0.25f,
        LargestEffects = 3;

    /// <summary>
    /// The switches and the slider read this inside their callbacks, when they are used. Reading it
    /// while Page builds them would be too early, since the menu component is created only after
    /// them.
    /// </summary>
    static DevSettingsMenu Settings => DevSettingsMenu.instance!;

    // `hud` is all that cinematic mode hides, apart from the joystick.
    public static SceneObject Create(Game game, SceneObject[] hud, SceneObject joystick, out SceneObject page)
    {
        // These two come before the page because the menu on it takes both: it turns the
        // statistics on and off, and shows the button only in cinematic mode.
        SceneObject statistics = FrameStatistics.Create(Place.BottomRight(20, 4, 420, 16)),
            showMenu = SecretButton.Create("Show Menu", Place.TopRight(266, 18, 46, 46));
        // The pause menu is looked up at each press, not captured here. While the game has none, a
        // press does nothing.
        showMenu.Button.Action = () => game.pauseMenu?.Active = true;
        page = Page(hud, joystick, statistics, showMenu);
        // The page is not among these children. The caller gets it through `page` and has to put
        // it into the pause menu itself.
        return new("Developers")
        {
            new Canvas { Order = 1 },
            new ExistInDevModeOnly(),
            new ShowSpellsTooltip { ShowSpells = statistics }, // for a clean picture
            statistics,
            showMenu,
        };
    }

    static SceneObject Page(SceneObject[] hud, SceneObject joystick, SceneObject statistics, SceneObject showMenu)
    {
        // A switch keeps no setting of its own. Its callback flips a flag in DevSettingsMenu,
        // which then calls SetToggle with the new value, so what is shown follows the flag.
        SceneObject cinematic = Switch("Cinematic mode", () => Settings.SetCinematicMode()),
            control = Switch("Joystick in cinematic", () => Settings.SetControlInCinematic()),
            extreme = Switch("Extreme camera", () => Settings.SetExtremeToggle()),
            frames = Switch("Frame statistics", () => Settings.SetFPSStats()),
            effects = Switch("Effects", () => Settings.SetEffectsToggle()),
            bars = Switch("Health bars", () => Settings.SetHealthBarToggle()),
            debug = Switch("Server debug mode", () => Settings.SetDebugToggle()),
            scale = Texts.Name("", Place.Fill(16, 0, 320, 3)),
            slider = Controls.Slider(Place.Right(20, 1, 280, 44), _ => Settings.OnEffectsSliderChange());
        slider.Slider.Min = SmallestEffects;
        slider.Slider.Max = LargestEffects;
        var switches = new SceneObject("Switches", Place.Center(0, 0))
        {
            new Grid(SwitchWidth, SwitchHeight) { Spacing = new(Space.Small), Fit = Fit.Height },
            cinematic,
            control,
            extreme,
            frames,
            effects,
            bars,
            debug,
        };
        return new("Dev", Place.Fill())
        {
            new DevSettingsMenu
            {
                // Each Toggle must belong to the row whose callback flips the matching flag. If
                // two were swapped, pressing one row would move the switch of another.
                debugToggle = debug.Toggle,
                extremeToggle = extreme.Toggle,
                cinematicMode = cinematic.Toggle,
                controlToggle = control.Toggle,
                FPSToggle = frames.Toggle,
                effectsToggle = effects.Toggle,
                healthBarToggle = bars.Toggle,
                effectsMultiplierSlider = slider.Slider,
                effectsMultiplierText = scale.Label,
                FPSStats = statistics,
                cinematicHUDObjects = hud,
                cinematicSecretButtons = [showMenu],
                joystickHUD = joystick,
            },
            Lists.Column(
                Place.Fill(),
                switches.Wide(),
                Lists.Row("Effects Scale", 52, scale, slider),
                Stacks.Row(
                    "Buttons",
                    Place.Center(0, ButtonHeight),
                    Space.Large,
                    Buttons.Second("AUTO WIN", Place.Center(ButtonWidth, ButtonHeight), PauseMenu.AutoWinCheatButton),
                    MusicLoopDisplay.Create(Place.Center(ButtonWidth, ButtonHeight))
                ),
                QuorvaleSettingToggleGroup.Create(Place.Center(0, 172)).Wide()
            ),
        };
    }

    /// <summary>
    /// Builds a row with its name and a switch. Both the row and the switch get `flip`, so either
    /// can be pressed. The name keeps 90 free at the right for the switch, which is 72 wide and
    /// stands 10 from the edge.
    /// </summary>
    static SceneObject Switch(string term, Action flip)
    {
        var row = Lists.Choice(
            term,
            SwitchHeight,
            flip,
            Texts.Name(term, Place.Fill(16, 0, 90, 3)),
            Controls.Switch(Place.Right(10, 1, 72, 40), flip)
        );
        // This relies on the row having a button; without one the line would throw while the page
        // is built.
        row.Find<QuorvaleButton>()!.clickSound = "FlipUISwitch";
        return row;
    }
}
