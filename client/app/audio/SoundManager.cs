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

    public static void PlaySoundInterface(string sound, int priority, MIXER_GROUP mixerGroup, float volume, bool spatialize) { }

    public static void ToggleSound(bool isEnabled) { }
}
