using System.Numerics;

namespace Quorvale.Battlefield;

// Finds the units that a spell hits, according to its cast type.
sealed class SpellArea(Unit caster, SpellRules rules, Aim aim)
{
    readonly Vector2 from = caster.Place;

    public bool IsZone => rules.AffectRadius > 0 && !rules.IsDirectional;

    // The middle of the zone.
    public Vector2 Place { get; private set; } = rules.CastType == CastType.Automatic ? caster.Place : aim.Place;

    // The ends of a sweeping zone's way, which leads across the caster's view.
    public (Vector2 Start, Vector2 End) Way
    {
        get
        {
            var ahead = Vector2.Normalize(Ellipse.ToGround(End - from));
            var half = Ellipse.FromGround(new Vector2(-ahead.Y, ahead.X)) * rules.Sweep / 2;
            return (aim.Place - half, aim.Place + half);
        }
    }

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

    // Across the line, to the side on which the unit stands.
    public Vector2 Aside(Unit unit)
    {
        Vector2 way = Vector2.Normalize(Ellipse.ToGround(End - from)),
            left = new(-way.Y, way.X);
        return Ellipse.FromGround(Vector2.Dot(left, Ellipse.ToGround(unit.Place - from)) < 0 ? -left : left);
    }

    // Moves a sweeping zone to a share of its way.
    public void Sweep(float share) => Place = Vector2.Lerp(Way.Start, Way.End, share);

    // Where one shot of a volley goes: a random point in the zone. Around the caster it looks for a foe.
    public Vector2 Somewhere()
    {
        var dice = caster.Battle.Dice;
        if (rules.CastType == CastType.Automatic && Foes().ToList() is { Count: > 0 } foes)
            return foes[dice.Next(foes.Count)].Place;
        return Place + Ellipse.FromGround(new Vector2(dice.Between(-0.6f, 0.6f), dice.Between(-0.6f, 0.6f)) * rules.AffectRadius);
    }

    public IEnumerable<Unit> Foes() => Inside().Where(unit => unit.IsFoeOf(caster) && unit.CanBeHarmed);

    // A spell without a radius affects its target, or else the caster.
    public IEnumerable<Unit> Friends() =>
        rules.AffectRadius > 0 ? Inside().Where(unit => unit is Legend && !unit.IsFoeOf(caster)) : [aim.Target ?? caster];

    IEnumerable<Unit> Inside()
    {
        if (rules.NeedsTarget)
            return aim.Target is { IsAlive: true } target ? [target] : [];
        var near = rules.IsDirectional ? caster.Battle.Around(from, rules.Range) : caster.Battle.Around(Place, rules.AffectRadius);
        return near.Where(unit => unit is not Building && (!rules.IsDirectional || IsInWay(unit)));
    }

    bool IsInWay(Unit unit)
    {
        Vector2 way = Ellipse.ToGround(End - from),
            to = Ellipse.ToGround(unit.Place - from);
        if (rules.ConeAngle > 0)
            return Vector2.Dot(Vector2.Normalize(way), to) >= MathF.Cos(rules.ConeAngle / 2 * MathF.PI / 180) * to.Length() - unit.Radius;
        float along = Vector2.Dot(to, way) / way.LengthSquared();
        if (along * rules.Range < -unit.Radius)
            return false; // behind the caster's back
        return Vector2.Distance(to, way * Math.Clamp(along, 0, 1)) <= rules.AffectRadius + unit.Radius;
    }
}
