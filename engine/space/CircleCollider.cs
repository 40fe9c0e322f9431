/*
 * Gives Collider a circle around the object's origin and finds ray hits by solving a quadratic
 * equation.
 */
namespace Engine;

/// <summary>A circular collider centred on its object.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius
    {
        get;
        set
        {
            field = value;
            ShapeChanged();
        }
    } = 0.5f;

    protected override Box ShapeBounds => new(-Radius, -Radius, 2 * Radius, 2 * Radius);

    protected override bool ShapeContains(Vector2 point) => point.LengthSquared() <= Radius * Radius;

    protected override bool ShapeCrosses(Vector2 from, Vector2 way, out float share, out Vector2 normal)
    {
        // where |from + share · way| = radius
        float a = way.LengthSquared(),
            b = Vector2.Dot(from, way),
            root = MathF.Sqrt(b * b - a * (from.LengthSquared() - Radius * Radius));
        // From (-2, 0) along (4, 0) with radius 0.5, a is 16, b is -8 and root is 2, so share is
        // 0.375, at x = -0.5.
        share = (-b - root) / a;
        if (share < 0)
            share = (-b + root) / a; // from within
        normal = from + way * share;
        // If the line misses the circle, root is NaN and this test fails.
        return share is >= 0 and <= 1;
    }
}
