/// <summary>
/// Destroys its object a set time after its first step.
/// </summary>
public sealed class SelfDestruct : Component
{
    // Seconds; 0 for never.
    public float selfdestruct_in = 4;

    protected override void FirstStep()
    {
        if (selfdestruct_in != 0)
            Owner.Destroy(selfdestruct_in);
    }
}
