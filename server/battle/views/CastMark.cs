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
            : "CastWay";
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
        var way = Ellipse.ToGround(aim.Place - caster.Place);
        float width =
            rules.ConeAngle > 0 ? rules.Range * MathF.Tan(rules.ConeAngle * MathF.PI / 360) : MathF.Max(rules.AffectRadius, NarrowWay);
        return mark.Put("a", MathF.Atan2(way.Y, way.X)).Put("w", rules.Range).Put("h", width);
    }
}
