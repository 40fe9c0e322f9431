namespace Engine;

/// <summary>Easing functions. Each maps elapsed time from 0 to 1 to progress.</summary>
public static class Ease
{
    public static float Linear(float t) => t;

    /// <summary>Starts slowly.</summary>
    public static float In(float t) => t * t;

    /// <summary>Ends slowly.</summary>
    public static float Out(float t) => t * (2 - t);

    /// <summary>Starts and ends softly.</summary>
    public static float Smooth(float t) => t * t * (3 - 2 * t);

    /// <summary>Starts and ends very softly.</summary>
    public static float Smoother(float t) => t * t * t * (t * (6 * t - 15) + 10);

    /// <summary>Goes a tenth too far and comes back.</summary>
    public static float Overshoot(float t)
    {
        const float swing = 1.70158f;
        t--;
        return 1 + t * t * ((swing + 1) * t + swing);
    }

    /// <summary>Shoots past, swings and settles.</summary>
    public static float Elastic(float t) =>
        t switch
        {
            <= 0 => 0,
            >= 1 => 1,
            _ => 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f),
        };
}
