using System.Numerics;

namespace Quorvale.Battlefield;

// Chooses where a computer-played legend walks to approach or to retreat.
sealed class Footwork(Legend legend)
{
    public void GoTo(Vector2 place)
    {
        if (Ellipse.Distance(legend.Place, place) > 0.5f)
            legend.Movement.WalkTo(place);
        else
            legend.Movement.Stop();
    }

    // The next friendly tower on the way home, or the base if there is none.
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
