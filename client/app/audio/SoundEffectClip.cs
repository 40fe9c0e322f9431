// Plays a clip at the object's position, `delayTime` game seconds after its first step.
public sealed class SoundEffectClip(SoundClip clip, float delayTime) : Component
{
    public float volume = 1;

    protected override void FirstStep() => After(delayTime, PlaySound);

    void PlaySound() => SoundManager.PlayClip(clip, Owner.Position, volume, onlyIfOnScreen: true);
}
