// The place of a control that has gone. It stays for a moment, and a while longer if somebody goes on pressing there.
sealed class LatePress : Component, IPressable
{
    // Real seconds without a press, and in all.
    public required float patience,
        longest;

    float end,
        lastEnd;

    protected override void Created()
    {
        end = Time.Real + patience;
        lastEnd = Time.Real + longest;
    }

    void IPressable.Pressed(Press press) => end = MathF.Min(Time.Real + patience, lastEnd);

    void IPressable.Released(Press press) { }

    protected override void Step()
    {
        if (Time.Real > end)
            Owner.Destroy();
    }
}
