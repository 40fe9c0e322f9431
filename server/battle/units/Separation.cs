using System.Numerics;

namespace Quorvale.Battlefield;

// Pushes overlapping units apart. A walking unit gives way to a standing one and steers around it.
sealed class Separation
{
    // Two units further apart than this can't overlap.
    const float WidestPair = 4.4f;

    // Times the body radii, since figures are drawn wider than their bodies. Between figures this is a distance on the screen
    // instead of the ground: one that stands behind another needs as much room as one beside it, or it would be hidden.
    const float ElbowRoom = 1.8f;

    // Foes get no more room than this share of their reach, so that they can fight.
    const float FightingRoom = 0.92f;

    // The share of the overlap that one step removes, and the sideways push relative to that.
    const float PushShare = 0.4f,
        SidewaysShare = 0.8f;

    // The fastest push relative to the unit's own speed. It is stronger than a walk, so that nobody walks through others.
    const float WalkingPush = 1.3f,
        StandingPush = 0.8f;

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

    // The distance on the screen that two figures keep.
    public static float Room(Unit a, Unit b)
    {
        float room = ElbowRoom * (a.Radius + b.Radius);
        return a.IsFoeOf(b) ? MathF.Min(room, FightingRoom * MathF.Min(a.Weapon.ReachTo(b), b.Weapon.ReachTo(a))) : room;
    }

    // How much room the figures around a place leave too little for a unit.
    public static float Lack(Unit unit, Vector2 place, Unit? except = null)
    {
        float lack = 0;
        foreach (var other in unit.Battle.Units)
            if (other != unit && other != except && other.IsAlive && other is not Building)
                lack += MathF.Max(0, Room(unit, other) - Vector2.Distance(other.Place, place));
        return lack;
    }

    static void Apply(Unit a, Unit b, Ground ground)
    {
        if (LetsThrough(a, b) || LetsThrough(b, a))
            return;
        // a player's legend must not shove its foes around, so they only give way to its body
        bool isBody = a is Building || b is Building || (a.IsFoeOf(b) && (IsImmovable(a) || IsImmovable(b)));
        var way = isBody ? Ellipse.ToGround(a.Place - b.Place) : a.Place - b.Place;
        float room = isBody ? a.Radius + b.Radius : Room(a, b),
            far = way.LengthSquared();
        if (far >= room * room)
            return;
        far = MathF.Sqrt(far);
        var apart = (far > 0.01f ? way / far : new Vector2(0, 1)) * (room - far) * PushShare;
        float shareOfA = Share(a, b);
        Push(a, apart * shareOfA, ground);
        Push(b, -apart * (1 - shareOfA), ground);
    }

    // A legend that a client moves is never pushed: its position would differ from the one that the player sees.
    static bool IsImmovable(Unit unit) => unit is Building or Dummy or Legend { Directives.Steering.IsMovedByClient: true };

    // Creeps and camps would hold up a legend where it is narrow.
    static bool MakesWay(Unit a, Unit b) => a is Creep or Monster { IsBoss: false } && b is Legend { Movement.IsWalking: true };

    // What a legend has planted stays where it is, and mustn't close a way to its friends.
    static bool LetsThrough(Unit a, Unit b) => a is Turret && !a.IsFoeOf(b);

    static float Share(Unit a, Unit b) =>
        IsImmovable(a) ? 0
        : IsImmovable(b) ? 1
        : MakesWay(a, b) ? 1
        : MakesWay(b, a) ? 0
        : a.Movement.IsWalking == b.Movement.IsWalking || (a is Legend && b is Legend && !a.IsFoeOf(b)) ? 0.5f
        : a.Movement.IsWalking ? 1
        : 0;

    static void Push(Unit unit, Vector2 apart, Ground ground)
    {
        if (apart == default || IsImmovable(unit))
            return;
        float most = MathF.Max(unit.Speed, 1) * Battle.StepTime;
        if (unit.Movement.IsWalking)
        {
            // pass the other unit on the side that is nearer to the destination
            var aside = new Vector2(-apart.Y, apart.X) * SidewaysShare;
            apart += Vector2.Dot(aside, unit.Movement.Aim - unit.Place) >= 0 ? aside : -aside;
            most *= WalkingPush;
        }
        else
            most *= StandingPush;
        if (apart.LengthSquared() > most * most)
            apart = Vector2.Normalize(apart) * most;
        var place = unit.Place + apart;
        if (ground.IsFree(place))
            unit.Place = place;
    }
}
