// The place of a control that has gone. It stays for a moment, and as long as somebody goes on pressing there.
sealed class LatePress : Component, IPressable
{
    // Real seconds.
    const float Patience = 0.8f;

    float end;

    protected override void Created() => end = Time.Real + Patience;

    void IPressable.Pressed(Press press) => end = Time.Real + Patience;

    void IPressable.Released(Press press) { }

    protected override void Step()
    {
        if (Time.Real > end)
            Owner.Destroy();
    }
}
