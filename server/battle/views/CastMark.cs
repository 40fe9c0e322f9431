using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// The effect that marks where a spell will strike. Clients show it from the start of the cast until the impact.
static class CastMark
{
    // Seconds.
    const float LongestFlight = 1;

    // Game units: around the body of a single unit, and the width of a path without a width of its own.
    const float BodyMargin = 0.3f,
        NarrowWay = 0.3f;

    // Null if the spell strikes at once.
    public static Fields? Of(Unit caster, SpellRules rules, Aim aim)
    {
        float time = rules.CastTime + MathF.Min(SpellCast.Flight(caster, rules, aim.Place), LongestFlight);
        if (time <= 0)
            return null;
        bool isDirectional = rules.IsDirectional;
        string shape =
            !isDirectional ? "CastZone"
            : rules.ConeAngle > 0 ? "CastCone"
            : WayOf(caster, rules);
        var mark = new Fields(9).Put("p", shape).Put("f", caster.Id).Put("l", rules.CastTime).Put("d", time);
        var around = isDirectional || rules.CastType == CastType.Automatic ? caster : aim.Target;
        if (around != null)
            mark.Put("t", around.Id);
        else
            mark.Put("px", aim.Place.X).Put("py", aim.Place.Y);
        if (!isDirectional)
        {
            float radius = rules.AffectRadius > 0 ? rules.AffectRadius : (around?.Radius ?? 0) + BodyMargin;
            return mark.Put("w", radius).Put("h", radius);
        }
        float width =
            rules.ConeAngle > 0 ? rules.Range * MathF.Tan(rules.ConeAngle * MathF.PI / 360) : MathF.Max(rules.AffectRadius, NarrowWay);
        return Towards(mark, Ellipse.ToGround(aim.Place - caster.Place)).Put("w", rules.Range).Put("h", width);
    }

    // The way of a dash stays where it began.
    public static Fields OfDash(Unit caster, SpellRules rules, Vector2 to, float time)
    {
        var way = Ellipse.ToGround(to - caster.Place);
        var mark = new Fields(9)
            .Put("p", WayOf(caster, rules))
            .Put("f", caster.Id)
            .Put("d", time)
            .Put("px", caster.Place.X)
            .Put("py", caster.Place.Y);
        return Towards(mark, way)
            .Put("w", rules.StopsAtFirst ? way.Length() : rules.Range)
            .Put("h", MathF.Max(rules.AffectRadius, NarrowWay));
    }

    static string WayOf(Unit caster, SpellRules rules) => caster.Greatest.Rules == rules ? "GreatWay" : "CastWay";

    static Fields Towards(Fields mark, Vector2 way) => mark.Put("a", MathF.Atan2(way.Y, way.X));
}
