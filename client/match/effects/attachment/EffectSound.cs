// Plays a sound where its effect appears.
public sealed class EffectSound : Component
{
    public string? sound;

    // Seconds.
    public float delayTime;
    public float volume = 1;

    protected override void Activated() => After(delayTime, PlaySound);

    protected override void Deactivated() => Cancel(PlaySound);

    void PlaySound() => SoundManager.PlayRandomSound(sound, Owner.Position, volume, onlyIfOnScreen: true);
}
