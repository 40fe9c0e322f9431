using System.Numerics;

namespace Quorvale.Battlefield;

// Where the ground burns, so that computer players can leave it.
sealed class Hazards(Battle battle)
{
    sealed record Hazard(Unit From, Vector2 Place, float Radius, float Until);

    readonly List<Hazard> all = [];

    public void Add(Unit from, Vector2 place, float radius, float seconds)
    {
        var hazard = new Hazard(from, place, radius, battle.Time + seconds);
        all.Add(hazard);
        battle.After(seconds, () => all.Remove(hazard));
    }

    // Where the unit can leave the zone that harms it. Null if there is none, if it is over in a moment, or if a forest is in the way.
    public Vector2? WayOut(Unit unit)
    {
        const float margin = 0.3f,
            moment = 0.8f;
        if (all.Find(Harms) is not { } zone)
            return null;
        var way = Ellipse.ToGround(unit.Place - zone.Place);
        way = way == default ? new Vector2(-unit.Facing, 0) : Vector2.Normalize(way);
        var edge = zone.Place + Ellipse.FromGround(way * (zone.Radius + unit.Radius + margin));
        return battle.Map.Ground.IsOpen(unit.Place, edge) ? edge : null;

        bool Harms(Hazard hazard) =>
            hazard.From.IsFoeOf(unit)
            && battle.Time < hazard.Until - moment
            && Ellipse.Distance(hazard.Place, unit.Place) < hazard.Radius + unit.Radius;
    }
}
