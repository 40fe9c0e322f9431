/// <summary>
/// Destroys its object `deathtimer` seconds after its first step.
/// </summary>
public sealed class destroyMe : Component
{
    // Seconds.
    public float deathtimer = 10;

    protected override void FirstStep() => Owner.Destroy(deathtimer);
}
