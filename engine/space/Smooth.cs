/*
 * Moves a value towards a target by the exact solution of a critically damped spring, not by small
 * approximate steps. The Vector3 form does the work, and the others pad their values with zeros
 * and call it. Pass the same velocity variable on each step, with `seconds` and `step` in one unit
 * of time.
 */
namespace Engine;

/// <summary>Follows a target like a critically damped spring, independent of the frame rate.</summary>
public static class Smooth
{
    /// <summary>The caller keeps <c>velocity</c> between steps. The target is reached after about twice <c>seconds</c>.</summary>
    public static Vector3 Follow(
        Vector3 from,
        Vector3 target,
        ref Vector3 velocity,
        float seconds,
        float step,
        float topSpeed = float.PositiveInfinity
    )
    {
        float pull = 2 / MathF.Max(seconds, 1e-4f),
            fading = MathF.Exp(-pull * step),
            reach = topSpeed * seconds;
        // Limiting the gap makes the spring chase a nearer point, from - gap, which holds the
        // speed down when the target is far off.
        var gap = from - target;
        if (gap.Length() > reach)
            gap *= reach / gap.Length();
        // Needs the old velocity, so it comes before the next line. From 1 to 0 at rest, with
        // seconds 0.5 and step 0.25, pull is 4, change 1 and fading 0.368, so the value becomes 2
        // · 0.368 = 0.736.
        var change = (velocity + gap * pull) * step;
        velocity = (velocity - change * pull) * fading;
        var next = from - gap + (gap + change) * fading;
        // A positive product means that `next` lies beyond the target as seen from `from`.
        if (Vector3.Dot(target - from, next - target) <= 0)
            return next;
        velocity = default; // it would overshoot
        return target;
    }

    public static Vector2 Follow(
        Vector2 from,
        Vector2 target,
        ref Vector2 velocity,
        float seconds,
        float step,
        float topSpeed = float.PositiveInfinity
    )
    {
        // The padded axis starts at zero in position, target and velocity, so it stays zero.
        var flat = new Vector3(velocity, 0);
        var next = Follow(new Vector3(from, 0), new(target, 0), ref flat, seconds, step, topSpeed);
        velocity = flat.AsVector2();
        return next.AsVector2();
    }

    public static float Follow(
        float from,
        float target,
        ref float velocity,
        float seconds,
        float step,
        float topSpeed = float.PositiveInfinity
    )
    {
        var flat = new Vector3(velocity, 0, 0);
        float next = Follow(new Vector3(from, 0, 0), new(target, 0, 0), ref flat, seconds, step, topSpeed).X;
        velocity = flat.X;
        return next;
    }
}
