// The player's settings on this device. Volumes range from 0 to 1.
public static partial class QuorvaleSettings
{
    // How many times the resolution of world pictures is halved.
    public const int HIGH_QUALITY_MAX_TEXTURE_SIZE = 0,
        MEDIUM_QUALITY_MAX_TEXTURE_SIZE = 1,
        LOW_QUALITY_MAX_TEXTURE_SIZE = 1;

    public static bool IsSoundEnabled() => IsOn(sound);

    /// <summary>
    /// Holds for this run only, because `Load` switches the sound on again in the next.
    /// </summary>
    public static void SetSoundEnabled(bool isOn) => sound.Set(isOn);

    public static bool IsMusicEnabled() => IsOn(music);

    /// <summary>
    /// Stores the choice and also tells the sound manager, so that the music reacts at once.
    /// </summary>
    public static void SetMusicEnabled(bool isOn)
    {
        music.Set(isOn);
        SoundManager.ToggleSound(isOn);
    }

    // Legends are always steered with the joystick, whatever is stored.
    public static bool IsJoystickMode() => true;

    public static void SetJoystickMode(bool isOn) => joystickMode.Set(isOn);

    public static bool IsHighFPS() => IsOn(highFPS);

    public static int GetTargetFPS() => IsHighFPS() ? 60 : 30;

    /// <summary>
    /// The setting is stored first because `GetTargetFPS` reads it back. Switching off gives 30; in
    /// the reverse order the engine would be given the old rate.
    /// </summary>
    public static void SetIsHighFPS(bool isOn)
    {
        highFPS.Set(isOn);
        Host.Current.TargetFrameRate = GetTargetFPS();
    }

    public static bool TrackOffScreenUnits() => IsOn(trackOffScreenUnits);

    /// <summary>
    /// The message states the opposite of the setting: tracking switched on sends
    /// `isOnlyUnitsOnScreenMode` as false. It is sent at every call, even if the value has not
    /// changed.
    /// </summary>
    public static void SetTrackOffScreenUnits(bool isOn)
    {
        trackOffScreenUnits.Set(isOn);
        SFSManager.Send("settings", new Fields().Put("isOnlyUnitsOnScreenMode", !isOn));
    }

    public static bool IsHighGraphicsMode() => IsOn(highGraphics);

    /// <summary>
    /// The result counts halvings, so the larger number means the coarser picture: 0 with high
    /// graphics, 1 without.
    /// </summary>
    public static int GetMaxTextureQualitySize() => IsHighGraphicsMode() ? HIGH_QUALITY_MAX_TEXTURE_SIZE : LOW_QUALITY_MAX_TEXTURE_SIZE;

    /// <summary>
    /// Store before `Apply`, which works out the picture detail from the stored value.
    /// </summary>
    public static void SetIsHighGraphicsMode(bool isOn)
    {
        highGraphics.Set(isOn);
        Apply();
    }

    public static bool IsEffectQualityHigh() => IsOn(effectQuality);

    public static void SetIsEffectQuality(bool isOn) => effectQuality.Set(isOn);

    public static bool IsWorldEffectsOn() => IsOn(worldEffects);

    /// <summary>
    /// Only stores the choice. `OptionalWorldEffects` compares it with its own state in each step
    /// and then shows or hides its effects.
    /// </summary>
    public static void SetIsWorldEffectsOn(bool isOn) => worldEffects.Set(isOn);

    public static bool ControlUnitWhileShopping() => IsOn(controlShopping);

    public static void SetControlUnitWhileShopping(bool isOn) => controlShopping.Set(isOn);

    public static bool DynamicSpellJoystick() => IsOn(dynamicSpellJoystick);

    public static void SetDynamicSpellJoystick(bool isOn) => dynamicSpellJoystick.Set(isOn);

    public static bool DisplayFPSStats() => IsOn(displayFPSStats);

    public static void SetDisplayFPSStats(bool isOn) => displayFPSStats.Set(isOn);

    public static bool IsTiltShift() => IsOn(tiltShiftCamera);

    public static void SetTiltShiftEnabled(bool isOn) => tiltShiftCamera.Set(isOn);

    // Enables the developer features.
    public static bool IsDevModeAccess() => IsOn(devMode);

    /// <summary>
    /// Switching this off leaves the dynamic joystick's setting as it is; the gameplay page resets
    /// that one when it is created.
    /// </summary>
    public static void SetIsDevModeAccess(bool isOn) => devMode.Set(isOn);

    public static float GetMusicVolume() => Get(musicVolume);

    /// <summary>
    /// The volume is passed on as it comes; as with the other volume setters, callers have to keep
    /// it between 0 and 1.
    /// </summary>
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
        // `Apply` reads this preference back, so it has to be stored first.
        Preferences.Set(DebugLogs, isOn ? On : Off);
        Apply();
        // Comes after `Apply`, so that the message passes the new level: it is let through when
        // debug logs have just been switched on and falls below the level when they have been
        // switched off.
        Log.Debug($"Debug logs: {isOn}");
    }

    // Passes the log level and picture detail to the engine. Warnings and info messages are always logged.
    public static void Apply()
    {
        // The level decides only about debug messages, as `Info` is the highest threshold set
        // here.
        Log.Least = IsDebugLogsEnabled() ? LogLevel.Debug : LogLevel.Info;
        // Each halving doubles the divisor: 0 gives 1 / 1 = 1, the full detail, and 1 gives 1 / 2
        // = 0.5. The `1f` keeps the division from being done in integers, where 1 / 2 would be 0.
        Host.Current.Detail = 1f / (1 << GetMaxTextureQualitySize());
    }
}
