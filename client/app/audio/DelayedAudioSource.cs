// Lets the source on the same object begin some game seconds after the object has appeared.
public sealed class DelayedAudioSource(float delay) : Component
{
    protected override void Activated() => After(delay, Play);

    protected override void Deactivated() => Cancel(Play);

    void Play() => Owner.Find<SoundSource>()?.Play();
}
