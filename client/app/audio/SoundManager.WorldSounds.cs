// Sounds that have a position in the world.
public sealed partial class SoundManager
{
    static readonly Dictionary<(string Class, string Skin), AssetCacheStaticAudioClipList> unitSounds = [];

    // All units share the recipes in "units". A legend overrides them in "legends/blueNinja",
    // and its skin overrides those in "legends/blueNinja.Robot".
    public static AssetCacheStaticAudioClipList LoadUnitSounds(string unitClass, string unitSkin) =>
        LoadSounds("legends", unitClass, unitSkin);

    // The same for creeps and monsters, in "creatures". What all of them share stands in the file of that name.
    public static AssetCacheStaticAudioClipList LoadCreatureSounds(string creatureClass, string creatureSkin) =>
        LoadSounds("creatures", creatureClass, creatureSkin);

    static AssetCacheStaticAudioClipList LoadSounds(string folder, string unit, string skin)
    {
        if (unitSounds.TryGetValue((unit, skin), out var known))
            return known;
        string[] files = ["units", folder, $"{folder}/{unit}", $"{folder}/{unit}.{skin}"];
        return unitSounds[(unit, skin)] = new(files.Where(file => Resources.Exists($"sound/{file}.json")));
    }

    // Plays a random variant of a named sound.
    public static SoundSource? PlayRandomSound(
        string? sound,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) => PlayClip(instance?.allSoundsForScene.Pick(sound), position, volumeModifier, onlyIfOnScreen, priority, mixerGroup, spatialize);

    // Plays one of the unit's own sounds.
    public static SoundSource? PlayUnitSound(
        Unit? unit,
        string? sound,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) => PlayClip(AssetsOf(unit)?.sounds.Pick(sound), position, volumeModifier, onlyIfOnScreen, priority, mixerGroup, spatialize);

    public static SoundSource? PlayUnitSoundAsUI(Unit? unit, string? sound, float volumeModifier = 1, int priority = 128) =>
        PlayUnitSound(unit, sound, ListenerPosition, volumeModifier, false, priority, MIXER_GROUP.SFX, false);

    public static SoundSource? PlayRandomClip(
        IReadOnlyList<SoundClip> clips,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) =>
        PlayClip(
            clips.Count > 0 ? SoundClip.Pick(clips) : null,
            position,
            volumeModifier,
            onlyIfOnScreen,
            priority,
            mixerGroup,
            spatialize
        );

    public static SoundSource? PlayClip(
        SoundClip? clip,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) => Play(clip, position, QuorvaleSettings.GetSFXVolume() * volumeModifier, onlyIfOnScreen, priority, mixerGroup, spatialize);

    public static SoundSource? PlayInterfaceClip(
        SoundClip? clip,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT
    ) => Play(clip, ListenerPosition, QuorvaleSettings.GetUIVolume() * volumeModifier, onlyIfOnScreen, priority, mixerGroup, false);

    static SoundSource? Play(
        SoundClip? clip,
        Vector3 position,
        float volume,
        bool onlyIfOnScreen,
        int priority,
        MIXER_GROUP group,
        bool spatialize
    )
    {
        bool isHeard = clip != null && QuorvaleSettings.IsSoundEnabled() && !(onlyIfOnScreen && IsFarOffScreen(position));
        return isHeard ? instance?.audioSources.Play(clip!, volume, priority, group, spatialize, position) : null;
    }

    // More than a whole screen away from the camera.
    static bool IsFarOffScreen(Vector3 position) =>
        CurrentCamera is { } camera
        && (
            MathF.Abs(position.X - camera.Owner.X) > Game.GetScreenWidthInGameCoordinates()
            || MathF.Abs(position.Y - camera.Owner.Y) > Game.GetScreenHeightInGameCoordinates()
        );

    // Null for buildings, which have no sounds of their own. Templates have not looked up their assets yet.
    static AssetCacheUnit? AssetsOf(Unit? unit) => unit == null ? null : unit.assetCache ??= unit.Owner.Find<AssetCacheUnit>();

    // Disabling stops all world sounds at once; enabling does not resume them.
    public static void ToggleSound(bool isEnabled)
    {
        if (!isEnabled)
            instance?.audioSources.Stop();
    }
}
