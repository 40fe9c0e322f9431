using System.Numerics;

namespace Quorvale.Battlefield;

// Nobody stands in anybody else: who walks gives way to who stands, and goes round.
sealed class Crowd
{
    // The widest two bodies together.
    const float WidestPair = 3.2f;

    // Figures are wider than their bodies. Foes must come near enough to strike.
    const float ElbowRoom = 1.7f,
        FightingRoom = 1.4f;

    // Share of the overlap that is gone after one step, and how much of it goes sideways.
    const float Haste = 0.4f,
        Aside = 0.8f;

    readonly List<Unit> row = [];

    public void Part(IReadOnlyList<Unit> units, Ground ground)
    {
        row.Clear();
        foreach (var unit in units)
            if (unit.IsAlive && !unit.Legs.IsRushing)
                row.Add(unit);
        row.Sort(static (a, b) => a.Place.X != b.Place.X ? a.Place.X.CompareTo(b.Place.X) : a.Id.CompareTo(b.Id));
        for (int i = 0; i < row.Count; i++)
        for (int j = i + 1; j < row.Count && row[j].Place.X - row[i].Place.X < WidestPair; j++)
            Part(row[i], row[j], ground);
    }

    static void Part(Unit a, Unit b, Ground ground)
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
        apart *= (room - far) * Haste;
        float shareOfA = Share(a, b);
        Push(a, apart * shareOfA, ground);
        Push(b, -apart * (1 - shareOfA), ground);
    }

    // A legend that its player's client moves would be somewhere else than the player sees it.
    static bool IsFirm(Unit unit) => unit is Building or Legend { Will.Steering.IsByHand: true };

    static float Share(Unit a, Unit b) =>
        IsFirm(a) ? 0
        : IsFirm(b) ? 1
        : a.Legs.IsWalking == b.Legs.IsWalking ? 0.5f
        : a.Legs.IsWalking ? 1
        : 0;

    static void Push(Unit unit, Vector2 apart, Ground ground)
    {
        if (apart == default || IsFirm(unit))
            return;
        if (unit.Legs.IsWalking)
        {
            // round the other on the side that is nearer to the way
            var aside = new Vector2(-apart.Y, apart.X);
            apart += Vector2.Dot(aside, Ellipse.ToGround(unit.Legs.Aim - unit.Place)) >= 0 ? aside * Aside : -aside * Aside;
        }
        // nobody is faster in a crowd
        float most = MathF.Max(unit.Speed, 1) * Battle.StepTime;
        apart = Ellipse.FromGround(apart);
        if (apart.LengthSquared() > most * most)
            apart = Vector2.Normalize(apart) * most;
        var place = unit.Place + apart;
        if (ground.IsFree(place))
            unit.Place = place;
    }
}
