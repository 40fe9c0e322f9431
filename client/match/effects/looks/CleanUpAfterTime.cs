// Returns its effect to the pool, or destroys it, after a fixed time.
public sealed class CleanUpAfterTime : Component
{
    // Seconds.
    public float time = 2;

    float left;

    // Overrides the lifetime until the next activation.
    public void EndAfter(float seconds) => left = seconds;

    protected override void Activated() => left = time;

    protected override void Step()
    {
        left -= Time.Step;
        if (left <= 0)
            ObjectPoolable.RemoveAfter(this, 0);
    }
}
