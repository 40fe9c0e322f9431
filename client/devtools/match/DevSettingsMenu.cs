// The developers' page of the pause menu: camera, HUD, effects and the game server's debug mode.
public sealed class DevSettingsMenu : SingleComponent<DevSettingsMenu>
{
    // The view's width in game units.
    const float ExtremeWidth = 25;

    // The mode that was last asked for. It is off at the start of every match.
    public static bool isInGameServerDebugMode;

    // These two and the next one have an effect in developer mode only.
    public static bool effectsEnabled = true,
        healthBarsEnabled = true;

    // Multiplies the size of effects and projectiles that come with a unit.
    public static float effectsMultiplier = 1;

    public required MenuToggle debugToggle,
        extremeToggle,
        cinematicMode,
        controlToggle,
        FPSToggle,
        effectsToggle,
        healthBarToggle;
    public required Slider effectsMultiplierSlider;
    public required Label effectsMultiplierText;
    public required SceneObject FPSStats;

    // What cinematic mode hides, and the buttons that appear only there.
    public required SceneObject[] cinematicHUDObjects,
        cinematicSecretButtons;
    public required SceneObject joystickHUD;

    bool isExtreme,
        isCinematic,
        controlInCinematic,
        showFPSStats = true;

    protected override void Activated()
    {
        debugToggle.SetToggle(isInGameServerDebugMode);
        extremeToggle.SetToggle(isExtreme);
        cinematicMode.SetToggle(isCinematic);
        controlToggle.SetToggle(controlInCinematic);
        FPSToggle.SetToggle(showFPSStats);
        effectsToggle.SetToggle(effectsEnabled);
        healthBarToggle.SetToggle(healthBarsEnabled);
        effectsMultiplierSlider.SetQuietly(effectsMultiplier);
        OnEffectsSliderChange();
    }

    public void OnEffectsSliderChange()
    {
        effectsMultiplier = effectsMultiplierSlider.Value;
        effectsMultiplierText.Text = FormattableString.Invariant($"UNIT EFFECTS SCALE {effectsMultiplier:0.##}x");
    }

    public void SetDebugToggle()
    {
        debugToggle.SetToggle(isInGameServerDebugMode = !isInGameServerDebugMode);
        SFSManager.Send("debugCommand", new Fields(2).Put("isDebug", isInGameServerDebugMode).Put("c", "setDebug"));
    }

    public void SetExtremeToggle()
    {
        extremeToggle.SetToggle(isExtreme = !isExtreme);
        if (CameraController.instance is not { } camera)
            return;
        float width = isExtreme ? ExtremeWidth : MatchView.WatchingWidth;
        camera.screenWidthInGameUnitsWhenNotControllingLegend = width;
        camera.SetScreenWidthInGameUnits(width, camera.defaultInterpolationBetweenControlAndNoControl);
    }

    public void SetCinematicMode()
    {
        cinematicMode.SetToggle(isCinematic = !isCinematic);
        foreach (var part in cinematicHUDObjects)
        {
            var look = LookOf(part);
            look.Alpha = isCinematic ? 0 : 1;
            look.TakesInput = look.BlocksInput = !isCinematic;
        }
        foreach (var button in cinematicSecretButtons)
            button.Active = isCinematic;
        HandleCinematicControls();
    }

    public void SetControlInCinematic()
    {
        controlToggle.SetToggle(controlInCinematic = !controlInCinematic);
        HandleCinematicControls();
    }

    // A hidden joystick still steers.
    void HandleCinematicControls() => LookOf(joystickHUD).Alpha = isCinematic && !controlInCinematic ? 0 : 1;

    static Group LookOf(SceneObject part) => part.Find<Group>() ?? part.Add<Group>();

    public void SetFPSStats()
    {
        FPSToggle.SetToggle(showFPSStats = !showFPSStats);
        FPSStats.Active = showFPSStats;
    }

    public void SetEffectsToggle() => effectsToggle.SetToggle(effectsEnabled = !effectsEnabled);

    public void SetHealthBarToggle() => healthBarToggle.SetToggle(healthBarsEnabled = !healthBarsEnabled);
}
