using System.Numerics;

namespace Quorvale.Battlefield;

// Where a legend steps that wants to get somewhere, or away.
sealed class Footwork(Legend legend)
{
    public void GoTo(Vector2 place)
    {
        if (Ellipse.Distance(legend.Place, place) > 0.5f)
            legend.Legs.WalkTo(place);
        else
            legend.Legs.Stop();
    }

    // The next own tower on the way home, and the core in the end.
    public Vector2 Homewards()
    {
        var core = legend.Army.Core;
        float far = legend.DistanceTo(core);
        var refuge = legend.Army.Towers.Where(tower => tower.DistanceTo(core) < far - 2).MinBy(legend.DistanceTo);
        return refuge != null && legend.DistanceTo(refuge) < far - 4 && legend.DistanceTo(refuge) > 1.5f
            ? Vector2.Lerp(refuge.Place, core.Place, 0.08f)
            : legend.Start;
    }

    public Vector2 Away(Vector2 from)
    {
        var way = legend.Place == from ? Homewards() - from : legend.Place - from;
        return legend.Battle.Map.Ground.Reach(legend.Place, legend.Place + Vector2.Normalize(way) * 2.5f);
    }
}
