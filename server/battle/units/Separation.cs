using System.Numerics;

namespace Quorvale.Battlefield;

// Pushes overlapping units apart. A walking unit gives way to a standing one and steers around it.
sealed class Separation
{
    // Two units further apart than this can't overlap.
    const float WidestPair = 3.2f;

    // Multipliers on the body radii, since figures are drawn wider than their bodies. Foes get less room so that they can reach each other.
    const float ElbowRoom = 1.7f,
        FightingRoom = 1.4f;

    // The share of the overlap that one step removes, and the sideways push relative to that.
    const float PushShare = 0.4f,
        SidewaysShare = 0.8f;

    readonly List<Unit> sorted = [];

    public void Apply(IReadOnlyList<Unit> units, Ground ground)
    {
        sorted.Clear();
        foreach (var unit in units)
            if (unit.IsAlive && !unit.Movement.IsRushing)
                sorted.Add(unit);
        sorted.Sort(static (a, b) => a.Place.X != b.Place.X ? a.Place.X.CompareTo(b.Place.X) : a.Id.CompareTo(b.Id));
        for (int i = 0; i < sorted.Count; i++)
        for (int j = i + 1; j < sorted.Count && sorted[j].Place.X - sorted[i].Place.X < WidestPair; j++)
            Apply(sorted[i], sorted[j], ground);
    }

    static void Apply(Unit a, Unit b, Ground ground)
    {
        float room =
                (a.Radius + b.Radius)
                * (
                    a is Building || b is Building ? 1
                    : a.IsFoeOf(b) ? FightingRoom
                    : ElbowRoom
                ),
            far = Ellipse.SquaredDistance(a.Place, b.Place);
        if (far >= room * room)
            return;
        far = MathF.Sqrt(far);
        var apart = far > 0.01f ? Ellipse.ToGround(a.Place - b.Place) / far : new Vector2(0, 1);
        apart *= (room - far) * PushShare;
        float shareOfA = Share(a, b);
        Push(a, apart * shareOfA, ground);
        Push(b, -apart * (1 - shareOfA), ground);
    }

    // A legend that a client moves is never pushed: its position would differ from the one that the player sees.
    static bool IsImmovable(Unit unit) => unit is Building or Dummy or Legend { Directives.Steering.IsMovedByClient: true };

    static float Share(Unit a, Unit b) =>
        IsImmovable(a) ? 0
        : IsImmovable(b) ? 1
        : a.Movement.IsWalking == b.Movement.IsWalking ? 0.5f
        : a.Movement.IsWalking ? 1
        : 0;

    static void Push(Unit unit, Vector2 apart, Ground ground)
    {
        if (apart == default || IsImmovable(unit))
            return;
        if (unit.Movement.IsWalking)
        {
            // pass the other unit on the side that is nearer to the destination
            var aside = new Vector2(-apart.Y, apart.X);
            apart +=
                Vector2.Dot(aside, Ellipse.ToGround(unit.Movement.Aim - unit.Place)) >= 0 ? aside * SidewaysShare : -aside * SidewaysShare;
        }
        // limit the push to the unit's own speed
        float most = MathF.Max(unit.Speed, 1) * Battle.StepTime;
        apart = Ellipse.FromGround(apart);
        if (apart.LengthSquared() > most * most)
            apart = Vector2.Normalize(apart) * most;
        var place = unit.Place + apart;
        if (ground.IsFree(place))
            unit.Place = place;
    }
}
