/// Plays every short sound.
public class SoundManager : Component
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

    public static SoundSource? PlaySoundInterface(string? sound, int priority, MIXER_GROUP mixerGroup, float volume, bool spatialize) => null;

    public static IEnumerable<Wait> PlaySoundInterfaceDelayed(string? sound, float delay, MIXER_GROUP mixerGroup, float volume) => [];

    public static SoundSource? PlayRandomSound(
        string? sound,
        Vector3 position,
        float volumeModifier,
        bool onlyIfOnScreen,
        int priority,
        MIXER_GROUP group,
        bool spatialize
    ) => null;

    public static SoundSource? PlayClip(
        SoundClip? clip,
        Vector3 position,
        float volumeModifier,
        bool onlyIfOnScreen,
        int priority,
        MIXER_GROUP group,
        bool spatialize
    ) => null;

    public static SoundSource? PlayRandomClip(
        IReadOnlyList<SoundClip> clips,
        Vector3 position,
        float volumeModifier,
        bool onlyIfOnScreen,
        int priority,
        MIXER_GROUP group,
        bool spatialize
    ) => null;

    public static SoundSource? PlayUnitSound(
        Unit? unit,
        string? sound,
        Vector3 position,
        float volumeModifier,
        bool onlyIfOnScreen,
        int priority,
        MIXER_GROUP group,
        bool spatialize
    ) => null;

    public static SoundSource? PlayUnitSoundAsUI(Unit? unit, string? sound, float volumeModifier, int priority) => null;

    public static void ToggleSound(bool isEnabled) { }
}
