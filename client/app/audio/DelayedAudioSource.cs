// Starts the object's sound source `delay` game seconds after the object is activated.
public sealed class DelayedAudioSource(float delay) : Component
{
    protected override void Activated() => After(delay, Play);

    protected override void Deactivated() => Cancel(Play);

    void Play() => Owner.Find<SoundSource>()?.Play();
}
