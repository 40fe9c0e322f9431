// Shakes its object for a moment.
public sealed class Shake : Component
{
    // Seconds.
    public float duration = 0.5f;

    // The largest offset, in local units.
    public float magnitude = 1;

    public bool affectXAxis;

    // Returns to the object's very first position instead of to where it was when the shake began.
    public bool staticStartPosition;

    Vector3? originalCamPos;
    int shakes;
    Sequence? running;

    protected override void FirstStep() => originalCamPos ??= Owner.LocalPosition;

    // Returns a sequence that the caller must run.
    public IEnumerable<Wait> StartShake(float duration, float magnitude)
    {
        if (originalCamPos == null || !staticStartPosition && shakes == 0)
            originalCamPos = Owner.LocalPosition;
        var rest = originalCamPos.Value;
        shakes++;
        try
        {
            for (float elapsed = 0; elapsed < duration; elapsed += Time.Step)
            {
                float calming = Math.Clamp(4 * elapsed / duration - 3, 0, 1);
                magnitude *= MathF.Pow(1 - calming, Sixtieths.Elapsed);
                float x = affectXAxis ? Dice.Between(-magnitude, magnitude) : 0;
                var offset = new Vector3(x, Dice.Between(-magnitude, magnitude), 0);
                Owner.LocalPosition = rest + offset * MathF.Min(Time.Scale, 1); // or it would shake forever once time stops
                yield return Wait.Frame;
            }
        }
        finally
        {
            Owner.LocalPosition = rest;
            shakes--;
        }
    }

    public void StopShake() => running?.Stop();

    // Shakes harder than the last time.
    public void IncreaseShake(float amount)
    {
        magnitude += amount;
        ChangeShake(magnitude);
    }

    public void ChangeShake(float amount)
    {
        StopShake();
        running = Run(StartShake(duration, amount));
    }
}
