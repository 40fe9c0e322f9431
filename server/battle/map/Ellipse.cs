using System.Numerics;

namespace Quorvale.Battlefield;

// The battlefield is seen at a slant: a circle on the ground is drawn as an ellipse, so vertical distances count for more.
static class Ellipse
{
    // Must equal "ellipseRatio" in the tuning document, which the client uses.
    public const float Ratio = 0.668f;

    public static float Distance(Vector2 a, Vector2 b) => MathF.Sqrt(SquaredDistance(a, b));

    public static float SquaredDistance(Vector2 a, Vector2 b)
    {
        float x = a.X - b.X,
            y = (a.Y - b.Y) * (1 / Ratio);
        return x * x + y * y;
    }

    public static Vector2 ToGround(Vector2 offset) => new(offset.X, offset.Y / Ratio);

    public static Vector2 FromGround(Vector2 offset) => new(offset.X, offset.Y * Ratio);
}
