// Plays a clip at every click on its element.
public sealed class ClickSound(SoundClip clip) : Component, IClickable
{
    public float volume = 0.6f;

    void IClickable.Clicked(Press press) => PlaySound();

    public void PlaySound() => SoundManager.PlayInterfaceClip(clip, volume, mixerGroup: SoundManager.MIXER_GROUP.UI);
}
