using System.Numerics;

namespace Quorvale.Battlefield;

// Finds the units that a spell hits, according to its cast type.
sealed class SpellArea(Unit caster, SpellRules rules, Aim aim)
{
    readonly Vector2 from = caster.Place;

    bool IsLine => rules.CastType == CastType.Directional;

    public bool IsZone => rules.AffectRadius > 0 && !IsLine;

    // The middle of the zone.
    public Vector2 Place { get; } = rules.CastType == CastType.Automatic ? caster.Place : aim.Place;

    // Where a line ends.
    public Vector2 End
    {
        get
        {
            var way = Ellipse.ToGround(aim.Place - from);
            way = way == default ? new Vector2(caster.Facing, 0) : Vector2.Normalize(way);
            return from + Ellipse.FromGround(way * rules.Range);
        }
    }

    // A random point in the zone, for one shot of a volley.
    public Vector2 Somewhere()
    {
        var dice = caster.Battle.Dice;
        return Place + Ellipse.FromGround(new Vector2(dice.Between(-0.6f, 0.6f), dice.Between(-0.6f, 0.6f)) * rules.AffectRadius);
    }

    public IEnumerable<Unit> Foes() => Inside().Where(unit => unit.IsFoeOf(caster) && unit.CanBeHarmed);

    // A spell without a radius affects its target, or else the caster.
    public IEnumerable<Unit> Friends() =>
        rules.AffectRadius > 0 ? Inside().Where(unit => unit is Legend && !unit.IsFoeOf(caster)) : [aim.Target ?? caster];

    IEnumerable<Unit> Inside()
    {
        if (rules.CastType is CastType.Targeted or CastType.TargetedAutomaticContinuous)
            return aim.Target is { IsAlive: true } target ? [target] : [];
        var near = IsLine ? caster.Battle.Around(from, rules.Range) : caster.Battle.Around(Place, rules.AffectRadius);
        return near.Where(unit => unit is not Building && (!IsLine || IsInWay(unit)));
    }

    bool IsInWay(Unit unit)
    {
        Vector2 way = Ellipse.ToGround(End - from),
            to = Ellipse.ToGround(unit.Place - from);
        if (rules.ConeAngle > 0)
            return Vector2.Dot(Vector2.Normalize(way), to) >= MathF.Cos(rules.ConeAngle / 2 * MathF.PI / 180) * to.Length() - unit.Radius;
        float along = Math.Clamp(Vector2.Dot(to, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(to, way * along) <= rules.AffectRadius + unit.Radius;
    }
}
