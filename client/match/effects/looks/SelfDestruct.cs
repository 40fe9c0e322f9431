public sealed class SelfDestruct : Component
{
    // Seconds; with 0 it stays.
    public float selfdestruct_in = 4;

    protected override void FirstStep()
    {
        if (selfdestruct_in != 0)
            Owner.Destroy(selfdestruct_in);
    }
}
