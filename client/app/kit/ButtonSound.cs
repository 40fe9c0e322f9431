/// <summary>Makes a click on any other control sound like one on a button.</summary>
sealed class ButtonSound(string sound = "ButtonRelease") : Component, IClickable
{
    public static void Play(string sound = "ButtonRelease") =>
        SoundManager.PlaySoundInterface(sound, 100, SoundManager.MIXER_GROUP.UI, 0.6f);

    void IClickable.Clicked(Press press) => Play(sound);
}
