using System.Numerics;

namespace Quorvale.Battlefield;

// Chooses where a unit stands to strike another by hand: beside it, as one figure behind another is hidden, and where there is room.
sealed class Approach(Unit unit)
{
    const float ChoosesEvery = 0.25f;

    // From further away it walks straight towards its target.
    const float Near = 3;

    // The share of its reach at which it stands.
    const float Closeness = 0.96f;

    // How much further it walks for each unit of room that another place lacks.
    const float Detour = 4;

    // To both sides, a bit in front of the target and a bit behind it.
    static readonly Vector2[] sides = [.. new[] { 0f, 28, -28, 152, -152, 180 }.Select(angle => Direction(angle * MathF.PI / 180))];

    Unit? target;
    Vector2 side;
    float choosesAt;

    public Vector2 To(Unit foe)
    {
        if (unit.Rules.Projectile != null || foe is Building || Vector2.DistanceSquared(unit.Place, foe.Place) > Near * Near)
            return foe.Place;
        if (foe != target || unit.Battle.Time >= choosesAt)
        {
            target = foe;
            choosesAt = unit.Battle.Time + ChoosesEvery;
            side = sides.MinBy(one => Effort(foe, one));
        }
        var place = Beside(foe, side);
        return IsOpen(foe, place) ? place : foe.Place;
    }

    Vector2 Beside(Unit foe, Vector2 side) => foe.Place + side * (Closeness * unit.Weapon.ReachTo(foe));

    // Nothing solid stands between the two, or the way there could be long.
    bool IsOpen(Unit foe, Vector2 place) => unit.Battle.Map.Ground.IsOpen(foe.Place, place);

    float Effort(Unit foe, Vector2 side)
    {
        var place = Beside(foe, side);
        return IsOpen(foe, place)
            ? Vector2.Distance(unit.Place, place) + Detour * Separation.Lack(unit, place, except: foe)
            : float.MaxValue;
    }

    // The offset on the screen that is one unit long on the ground.
    static Vector2 Direction(float angle)
    {
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        return way / Ellipse.ToGround(way).Length();
    }
}
