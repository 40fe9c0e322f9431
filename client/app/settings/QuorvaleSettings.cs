/// What the player has chosen for this device. Volumes run from 0 to 1.
public static class QuorvaleSettings
{
    const int On = 1;
    const int Off = 0;
    const string DebugLogs = "debugLogsEnabled";

    static readonly Setting music = new("isMusicEnabled", On);
    static readonly Setting highFPS = new("isHighFPS", On);
    static readonly Setting trackOffScreenUnits = new("trackOffScreenUnits", On);
    static readonly Setting highGraphics = new("isHighGraphicsMode", On);
    static readonly Setting effectQuality = new("isEffectQualityHigh", On);
    static readonly Setting worldEffects = new("isWorldEffectsOn", On);
    static readonly Setting controlShopping = new("controlWhileShopping", Off);
    static readonly Setting dynamicSpellJoystick = new("dynamicSpellJoystick", Off);
    static readonly Setting displayFPSStats = new("displayFPSStats", Off);
    static readonly Setting tiltShiftCamera = new("tiltShiftCamera", Off);
    static readonly Setting devMode = new("devModeKey", Off);

    static readonly Setting musicVolume = new("musicVolumeKey", 1);
    static readonly Setting soundFXVolume = new("soundFXVolumeKey", 1);
    static readonly Setting announcerVolume = new("announcerVolumeKey", 1);
    static readonly Setting interfaceVolume = new("UIVolumeKey", 1);
    static readonly Setting townMusicVolume = new("townMusicVolumeKey", 1);
    static readonly Setting townAmbienceVolume = new("townAmbienceVolumeKey", 1);

    /// The stored settings are read once a run; deleting them changes nothing before the next.
    public static bool isLoaded;

    static bool isSoundEnabled = true;

    /// For this run only: lasting silence is a matter of the volumes.
    public static bool IsSoundEnabled() => isSoundEnabled;
    public static void SetSoundEnabled(bool isOn) => isSoundEnabled = isOn;

    public static bool IsMusicEnabled() => IsOn(music);
    public static void SetMusicEnabled(bool isOn)
    {
        music.Set(isOn);
        SoundManager.ToggleSound(isOn);
    }

    /// Legends are always steered with the joystick.
    public static bool IsJoystickMode() => true;

    public static bool IsHighFPS() => IsOn(highFPS);
    public static int GetTargetFPS() => IsHighFPS() ? 60 : 30;
    public static void SetIsHighFPS(bool isOn)
    {
        highFPS.Set(isOn);
        Host.Current.TargetFrameRate = GetTargetFPS();
    }

    public static bool TrackOffScreenUnits() => IsOn(trackOffScreenUnits);
    public static void SetTrackOffScreenUnits(bool isOn)
    {
        trackOffScreenUnits.Set(isOn);
        SFSManager.Send("settings", new Fields().Put("isOnlyUnitsOnScreenMode", !isOn));
    }

    public static bool IsHighGraphicsMode() => IsOn(highGraphics);
    public static void SetIsHighGraphicsMode(bool isOn)
    {
        highGraphics.Set(isOn);
        Apply();
    }

    public static bool IsEffectQualityHigh() => IsOn(effectQuality);
    public static void SetIsEffectQuality(bool isOn) => effectQuality.Set(isOn);

    public static bool IsWorldEffectsOn() => IsOn(worldEffects);
    public static void SetIsWorldEffectsOn(bool isOn) => worldEffects.Set(isOn);

    public static bool ControlUnitWhileShopping() => IsOn(controlShopping);
    public static void SetControlUnitWhileShopping(bool isOn) => controlShopping.Set(isOn);

    public static bool DynamicSpellJoystick() => IsOn(dynamicSpellJoystick);
    public static void SetDynamicSpellJoystick(bool isOn) => dynamicSpellJoystick.Set(isOn);

    public static bool DisplayFPSStats() => IsOn(displayFPSStats);
    public static void SetDisplayFPSStats(bool isOn) => displayFPSStats.Set(isOn);

    public static bool IsTiltShift() => IsOn(tiltShiftCamera);
    public static void SetTiltShiftEnabled(bool isOn) => tiltShiftCamera.Set(isOn);

    /// Opens everything that is for the game's developers.
    public static bool IsDevModeAccess() => IsOn(devMode);
    public static void SetIsDevModeAccess(bool isOn) => devMode.Set(isOn);

    public static float GetMusicVolume() => Get(musicVolume);
    public static void SetMusicVolume(float volume) => musicVolume.Set(volume);

    public static float GetSFXVolume() => Get(soundFXVolume);
    public static void SetSFXVolume(float volume) => soundFXVolume.Set(volume);

    public static float GetAnnouncerVolume() => Get(announcerVolume);
    public static void SetAnnouncerVolume(float volume) => announcerVolume.Set(volume);

    public static float GetUIVolume() => Get(interfaceVolume);
    public static void SetUIVolume(float volume) => interfaceVolume.Set(volume);

    public static float GetTownMusicVolume() => Get(townMusicVolume);
    public static void SetTownMusicVolume(float volume) => townMusicVolume.Set(volume);

    public static float GetTownAmbienceVolume() => Get(townAmbienceVolume);
    public static void SetTownAmbienceVolume(float volume) => townAmbienceVolume.Set(volume);

    public static bool IsDebugLogsEnabled() => Preferences.GetInt(DebugLogs) == On;

    public static void SetDebugLogsEnabled(bool isOn)
    {
        Preferences.Set(DebugLogs, isOn ? On : Off);
        Apply();
        Log.Debug($"Debug logs: {isOn}");
    }

    /// Tells the engine what is its business. Warnings and what the game tells of its course are logged either way.
    public static void Apply()
    {
        Log.Least = IsDebugLogsEnabled() ? LogLevel.Debug : LogLevel.Info;
        Host.Current.Detail = IsHighGraphicsMode() ? 1 : 0.5f;
    }

    static bool IsOn(Setting setting) => Get(setting) == On;

    static float Get(Setting setting)
    {
        if (!isLoaded)
            Setting.LoadAll();
        isLoaded = true;
        return setting.Value;
    }
}
