// Plays a sound of the scene where its effect appears.
public sealed class EffectSound : Component
{
    public string? sound;

    // Seconds before it.
    public float delayTime;
    public float volume = 1;

    protected override void Activated() => After(delayTime, PlaySound);

    protected override void Deactivated() => Cancel(PlaySound);

    void PlaySound() => SoundManager.PlayRandomSound(sound, Owner.Position, volume, true, 128, SoundManager.MIXER_GROUP.DEFAULT, true);
}
