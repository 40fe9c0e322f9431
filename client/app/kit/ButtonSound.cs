/// <summary>Makes a click on any other control sound like one on a button.</summary>
sealed class ButtonSound(string sound = "ButtonRelease") : Component, IClickable
{
    public static void Play(string sound = "ButtonRelease", float volume = 0.6f) =>
        SoundManager.PlaySoundInterface(sound, 100, SoundManager.MIXER_GROUP.UI, volume);

    void IClickable.Clicked(Press press) => Play(sound);
}
