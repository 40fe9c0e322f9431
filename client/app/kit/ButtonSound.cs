/// <summary>Gives a control that is no button a button's click sound.</summary>
sealed class ButtonSound(string sound = "ButtonRelease") : Component, IClickable
{
    public static void Play(string sound = "ButtonRelease", float volume = 0.6f) =>
        SoundManager.PlaySoundInterface(sound, 100, SoundManager.MIXER_GROUP.UI, volume);

    void IClickable.Clicked(Press press) => Play(sound);
}
