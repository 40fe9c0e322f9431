// A fire on the ground that burns for a random time.
public sealed class PyroGroundFire : Component
{
    // Seconds.
    public float minDuration = 2.1f,
        maxDuration = 3.18f;

    protected override void FirstStep()
    {
        minDuration = MathF.Max(minDuration, 0);
        float duration = Dice.Between(minDuration, MathF.Max(maxDuration, minDuration));
        foreach (var flames in Owner.FindAllBelow<Particles>())
        {
            flames.Settings = flames.Settings with { Duration = duration, Loops = false };
            flames.Play();
        }
    }
}
