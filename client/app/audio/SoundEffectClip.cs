// Plays a clip at its object's place, some game seconds after the object has begun.
public sealed class SoundEffectClip(SoundClip clip, float delayTime) : Component
{
    public float volume = 1;

    protected override void FirstStep() => After(delayTime, PlaySound);

    void PlaySound() => SoundManager.PlayClip(clip, Owner.Position, volume, onlyIfOnScreen: true);
}
