using System.Numerics;

namespace Quorvale.Battlefield;

// Where a captain gathers legends, and what they attack once enough have arrived. `Cause` is what they defend or want, and `Called` holds
// those who are meant.
sealed record Rally(Unit Cause, Vector2 Place, IReadOnlyList<Legend> Called, Unit? Prey = null, bool IsReady = false)
{
    const float Space = 1.4f;

    // Everybody waits at a spot of their own around the place.
    public Vector2 SpotOf(Legend legend)
    {
        var legends = legend.Army.Legends;
        var (sin, cos) = MathF.SinCos(legends.IndexOf(legend) * MathF.Tau / legends.Count);
        return legend.Battle.Map.Ground.Reach(Place, Place + Ellipse.FromGround(new Vector2(cos, sin) * Space));
    }
}
