// Holds the object's sound source back for `delay` game seconds whenever the object is activated.
public sealed class DelayedAudioSource(float delay) : Component
{
    SoundSource audioSource = null!;

    protected override void Created() => audioSource = Owner.Find<SoundSource>()!;

    protected override void Activated()
    {
        audioSource.Enabled = false;
        After(delay, Play);
    }

    protected override void Deactivated() => Cancel(Play);

    // A source that plays when it is activated starts now.
    void Play() => audioSource.Enabled = true;
}
