// Plays every short sound, as loud as the player wants it. There are so many sources and no more: when all of them play, only
// what is more important is still heard. Each operation gives the source that plays, or nothing.
public sealed partial class SoundManager : Component
{
    public enum MIXER_GROUP
    {
        DEFAULT,
        MASTER,
        SFX,
        ANNO,
        VOX,
        UI,
        MUSIC,
    }

    public static readonly SoundBus MasterMixerGroup = SoundBus.Master,
        SFXBusMixerGroup = SoundBus.Effects,
        AnnoBusMixerGroup = SoundBus.Announcer,
        VoxBusMixerGroup = SoundBus.Voices,
        UIBusMixerGroup = SoundBus.Interface,
        MusicBusMixerGroup = SoundBus.Music;

    public static SoundBus? GetMixerGroup(MIXER_GROUP group) =>
        group switch
        {
            MIXER_GROUP.DEFAULT => MasterMixerGroup,
            MIXER_GROUP.SFX => SFXBusMixerGroup,
            MIXER_GROUP.ANNO => AnnoBusMixerGroup,
            MIXER_GROUP.VOX => VoxBusMixerGroup,
            MIXER_GROUP.UI => UIBusMixerGroup,
            MIXER_GROUP.MUSIC => MusicBusMixerGroup,
            _ => null, // past all groups
        };

    const int NUM_AUDIO_SOURCES = 40,
        NUM_UI_AUDIO_SOURCES = 20;

    // How much a sound of the world comes from its place, from 0 to 1.
    public const float spatialBlend = 1;

    // In game units: sounds of the world have their full volume up to the first, and grow no softer from the second on.
    public const float minDistanceForVolumeAttenuation = 3,
        maxDistanceForVolumeAttenuation = 8;

    public static SoundManager? instance;

    // From where the player listens.
    public static Camera? CurrentCamera => Camera.Main;

    // What can be played by its name alone.
    public readonly AssetCacheStaticAudioClipList allSoundsForScene = new("ui", "world", "announcer", "music/emotes");

    readonly SoundPool audioSources = new("AudioSource", NUM_AUDIO_SOURCES, isInterface: false),
        uiAudioSources = new("UIAudioSource", NUM_UI_AUDIO_SOURCES, isInterface: true);

    protected override void Created()
    {
        if (instance.Exists())
        {
            Destroy();
            return;
        }
        instance = this;
        Owner.Add(audioSources.Place);
        Owner.Add(uiAudioSources.Place);
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    // What the interface says rings on.
    protected override void SceneUnloaded(string scene) => audioSources.Stop();

    // The interface sounds at the player's ears.
    protected override void LateStep()
    {
        if (CurrentCamera is not { } camera || camera.Owner.Position == Ears)
            return;
        uiAudioSources.Place.Position = camera.Owner.Position;
        Sound.Listener = new(Ears.X, Ears.Y);
    }

    static Vector3 Ears => instance?.uiAudioSources.Place.Position ?? default;

    public static SoundSource? PlaySoundInterface(
        string? sound,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        float volume = 1,
        bool spatialize = false
    ) => instance?.PlayAtEars(sound, QuorvaleSettings.GetUIVolume() * volume, priority, mixerGroup, spatialize);

    // For sequences: the sound after so many real seconds.
    public static IEnumerable<Wait> PlaySoundInterfaceDelayed(
        string? sound,
        float delay,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        float volume = 1
    )
    {
        yield return Wait.RealSeconds(delay);
        PlaySoundInterface(sound, 128, mixerGroup, volume);
    }

    public static SoundSource? PlayAnnouncerVoiceLine(
        string? sound,
        float volumeModifier = 1,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.ANNO,
        bool spatialize = true
    ) => instance?.PlayAtEars(sound, QuorvaleSettings.GetAnnouncerVolume() * volumeModifier, priority, mixerGroup, spatialize);

    SoundSource? PlayAtEars(string? sound, float volume, int priority, MIXER_GROUP group, bool spatialize)
    {
        if (allSoundsForScene.Pick(sound) is { } clip)
            return uiAudioSources.Play(clip, volume, priority, group, spatialize);
        Log.WarnOnce($"No sound \"{sound}\"");
        return null;
    }
}
