// Ends its effect after a while: back to its pool, or for good.
public sealed class CleanUpAfterTime : Component
{
    // Seconds.
    public float time = 2;

    float left;

    // For this time only.
    public void EndAfter(float seconds) => left = seconds;

    protected override void Activated() => left = time;

    protected override void Step()
    {
        left -= Time.Step;
        if (left <= 0)
            ObjectPoolable.RemoveAfter(this, 0);
    }
}
