// Plays all short sounds at the player's volume settings. The number of sources is fixed: when all are busy, a sound
// can only replace a less important one. The play methods return the source used, or null.
public sealed partial class SoundManager : SingleComponent<SoundManager>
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
            _ => null, // bypasses all buses
        };

    const int NUM_AUDIO_SOURCES = 40,
        NUM_UI_AUDIO_SOURCES = 20;

    // How positional world sounds are, from 0 to 1.
    public const float spatialBlend = 1;

    // In game units: world sounds have full volume up to the first distance and grow fainter up to the second, the battlefield's width.
    public const float minDistanceForVolumeAttenuation = 3,
        maxDistanceForVolumeAttenuation = 60;

    // The listener follows this camera.
    public static Camera? CurrentCamera => Camera.Main;

    // The sounds that can be played by name.
    public readonly AssetCacheStaticAudioClipList allSoundsForScene = new("ui", "world", "announcer", "music/emotes");

    readonly SoundPool audioSources = new("AudioSource", NUM_AUDIO_SOURCES, isInterface: false),
        uiAudioSources = new("UIAudioSource", NUM_UI_AUDIO_SOURCES, isInterface: true);

    protected override void Created()
    {
        if (!TryRegister())
        {
            Destroy();
            return;
        }
        Owner.Add(audioSources.Root);
        Owner.Add(uiAudioSources.Root);
        _ = SoundClips.Find("ButtonRelease")?.PrepareSoon(); // nearly every click
    }

    // Interface sounds keep playing across scene changes.
    protected override void SceneUnloaded(string scene) => audioSources.Stop();

    // The listener and the interface's sources follow the camera.
    protected override void LateStep()
    {
        if (CurrentCamera is not { } camera || camera.Owner.Position == ListenerPosition)
            return;
        uiAudioSources.Root.Position = camera.Owner.Position;
        Sound.Listener = new(ListenerPosition.X, ListenerPosition.Y);
    }

    static Vector3 ListenerPosition => instance?.uiAudioSources.Root.Position ?? default;

    public static SoundSource? PlaySoundInterface(
        string? sound,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        float volume = 1,
        bool spatialize = false
    ) => instance?.PlayAtListener(sound, QuorvaleSettings.GetUIVolume() * volume, priority, mixerGroup, spatialize);

    // The seconds for which an interface sound can still be heard. It has no variants.
    public static float RestOf(string sound) => instance?.uiAudioSources.RestOf(sound) ?? 0;

    // A sequence that plays the sound after `delay` real seconds.
    public static IEnumerable<Wait> PlaySoundInterfaceDelayed(
        string? sound,
        float delay,
        MIXER_GROUP mixerGroup = MIXER_GROUP.DEFAULT,
        float volume = 1
    )
    {
        yield return Wait.RealSeconds(delay);
        PlaySoundInterface(sound, mixerGroup: mixerGroup, volume: volume);
    }

    public static SoundSource? PlayAnnouncerVoiceLine(
        string? sound,
        float volumeModifier = 1,
        int priority = 128,
        MIXER_GROUP mixerGroup = MIXER_GROUP.ANNO,
        bool spatialize = true
    ) => instance?.PlayAtListener(sound, QuorvaleSettings.GetAnnouncerVolume() * volumeModifier, priority, mixerGroup, spatialize);

    SoundSource? PlayAtListener(string? sound, float volume, int priority, MIXER_GROUP group, bool spatialize)
    {
        if (allSoundsForScene.Pick(sound) is { } clip)
            return uiAudioSources.Play(clip, volume, priority, group, spatialize);
        Log.WarnOnce($"No sound \"{sound}\"");
        return null;
    }
}
