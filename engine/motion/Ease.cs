namespace Engine;

/// How a motion runs from 0 to 1. Each takes the share of its time.
public static class Ease
{
    public static float Linear(float t) => t;

    /// Starts slowly.
    public static float In(float t) => t * t;

    /// Ends slowly.
    public static float Out(float t) => t * (2 - t);

    /// Starts and ends softly.
    public static float Smooth(float t) => t * t * (3 - 2 * t);

    /// Starts and ends very softly.
    public static float Smoother(float t) => t * t * t * (t * (6 * t - 15) + 10);

    /// Goes a tenth too far and comes back.
    public static float Overshoot(float t)
    {
        const float swing = 1.70158f;
        t--;
        return 1 + t * t * ((swing + 1) * t + swing);
    }

    /// Shoots past, swings and settles.
    public static float Elastic(float t) =>
        t switch
        {
            <= 0 => 0,
            >= 1 => 1,
            _ => 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f),
        };
}
