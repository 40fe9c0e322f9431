// What sounds from a place in the world, and for players near enough.
public sealed partial class SoundManager
{
    static readonly Dictionary<(string Class, string Skin), AssetCacheStaticAudioClipList> unitSounds = [];

    // All legends and creatures share the recipes in "units". What a ninja has in place of them is in "units/blueNinja", and what he
    // has in his skin as a robot in "units/blueNinja.Robot".
    public static AssetCacheStaticAudioClipList LoadUnitSounds(string unitClass, string unitSkin)
    {
        if (unitSounds.TryGetValue((unitClass, unitSkin), out var known))
            return known;
        string[] files = ["units", $"units/{unitClass}", $"units/{unitClass}.{unitSkin}"];
        return unitSounds[(unitClass, unitSkin)] = new(files.Where(file => Resources.Exists($"sound/{file}.json")));
    }

    // Something in the world, by its name.
    public static SoundSource? PlayRandomSound(
        string? sound,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) => PlayClip(instance?.allSoundsForScene.Pick(sound), position, volumeModifier, onlyIfOnScreen, priority, mixerGroup, spatialize);

    // Something of a unit's own.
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
        PlayUnitSound(unit, sound, Ears, volumeModifier, false, priority, MIXER_GROUP.SFX, false);

    public static SoundSource? PlayRandomClip(
        IReadOnlyList<SoundClip> clips,
        Vector3 position,
        float volumeModifier = 1,
        bool onlyIfOnScreen = false,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        bool spatialize = true
    ) => PlayClip(clips.Count > 0 ? Dice.Pick(clips) : null, position, volumeModifier, onlyIfOnScreen, priority, mixerGroup, spatialize);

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
    ) => Play(clip, Ears, QuorvaleSettings.GetUIVolume() * volumeModifier, onlyIfOnScreen, priority, mixerGroup, false);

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

    // By more than a whole screen.
    static bool IsFarOffScreen(Vector3 position) =>
        CurrentCamera is { } camera
        && (
            MathF.Abs(position.X - camera.Owner.X) > Game.GetScreenWidthInGameCoordinates()
            || MathF.Abs(position.Y - camera.Owner.Y) > Game.GetScreenHeightInGameCoordinates()
        );

    // Buildings have no sounds of their own. A template does not know its assets yet.
    static AssetCacheUnit? AssetsOf(Unit? unit) => unit == null ? null : unit.assetCache ??= unit.Owner.Find<AssetCacheUnit>();

    // Switched off, the world falls silent at once; switched on, it is heard from the next sound on.
    public static void ToggleSound(bool isEnabled)
    {
        if (!isEnabled)
            instance?.audioSources.Stop();
    }
}
