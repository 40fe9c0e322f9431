// The settings' preference keys and default values.
public static partial class QuorvaleSettings
{
    /// <summary>
    /// The names under which the values are stored. With a different text, a choice that a player
    /// has already stored would no longer be found.
    /// </summary>
    public const string isHighFPS_Key = "isHighFPS",
        trackOffScreenUnits_Key = "trackOffScreenUnits",
        highGraphicsMode_Key = "isHighGraphicsMode",
        effectQuality_Key = "isEffectQualityHigh",
        worldEffects_Key = "isWorldEffectsOn",
        controlShopping_Key = "controlWhileShopping",
        dynamicSpellJoystick_Key = "dynamicSpellJoystick",
        displayFPSStats_Key = "displayFPSStats",
        tiltShiftCamera_Key = "tiltShiftCamera",
        devMode_Key = "devModeKey",
        musicVolume_Key = "musicVolumeKey",
        soundFXVolume_Key = "soundFXVolumeKey",
        announcerVolume_Key = "announcerVolumeKey",
        UIVolume_Key = "UIVolumeKey",
        townMusicVolume_Key = "townMusicVolumeKey",
        townAmbienceVolume_Key = "townAmbienceVolumeKey";

    /// <summary>
    /// A plain preference and not a `Setting`: `IsDebugLogsEnabled` reads it directly, without
    /// `Load`.
    /// </summary>
    static readonly string DebugLogs = Preferences.Share("debugLogsEnabled");

    /// <summary>
    /// Switches and volumes share the type `Setting`, so a switch is stored as one of these two
    /// numbers.
    /// </summary>
    const int On = 1,
        Off = 0;

    static readonly Setting sound = new("isSoundEnabled", On);
    static readonly Setting music = new("isMusicEnabled", On);
    static readonly Setting joystickMode = new("isJoystickMode", On);
    static readonly Setting highFPS = new(isHighFPS_Key, On);
    static readonly Setting trackOffScreenUnits = new(trackOffScreenUnits_Key, On);
    static readonly Setting highGraphics = new(highGraphicsMode_Key, On);
    static readonly Setting effectQuality = new(effectQuality_Key, On);
    static readonly Setting worldEffects = new(worldEffects_Key, On);
    /// <summary>
    /// This switch and the four after it are off until someone turns them on; the ones above start
    /// switched on.
    /// </summary>
    static readonly Setting controlShopping = new(controlShopping_Key, Off);
    static readonly Setting dynamicSpellJoystick = new(dynamicSpellJoystick_Key, Off);
    static readonly Setting displayFPSStats = new(displayFPSStats_Key, Off);
    static readonly Setting tiltShiftCamera = new(tiltShiftCamera_Key, Off);
    static readonly Setting devMode = new(devMode_Key, Off);

    /// <summary>
    /// Volumes start at 1, the top of their range.
    /// </summary>
    static readonly Setting musicVolume = new(musicVolume_Key, 1);
    static readonly Setting soundFXVolume = new(soundFXVolume_Key, 1);
    static readonly Setting announcerVolume = new(announcerVolume_Key, 1);
    static readonly Setting interfaceVolume = new(UIVolume_Key, 1);
    static readonly Setting townMusicVolume = new(townMusicVolume_Key, 1);
    static readonly Setting townAmbienceVolume = new(townAmbienceVolume_Key, 1);

    // The stored settings are read once a run; deleting them takes effect in the next run.
    public static bool isLoaded;

    /// <summary>
    /// `Get` calls this before each read, so readers need not load anything first; after the first
    /// run through it returns at once.
    /// </summary>
    public static void Load()
    {
        if (isLoaded)
            return;
        // Has to come before the line that switches the sound on, or the stored value would
        // replace it. `isLoaded` is set last, so a load that throws is tried again at the next
        // read.
        Setting.LoadAll();
        sound.Value = On; // muting lasts for one run only; the volumes are kept
        isLoaded = true;
    }

    /// <summary>
    /// Compares exactly: 1 is on, and any other number, such as 0 or 0.5, counts as off.
    /// </summary>
    static bool IsOn(Setting setting) => Get(setting) == On;

    /// <summary>
    /// The way to every `Setting` value that is read in this class; reading `Value` directly before
    /// `Load` could miss what is stored.
    /// </summary>
    static float Get(Setting setting)
    {
        Load();
        return setting.Value;
    }
}
