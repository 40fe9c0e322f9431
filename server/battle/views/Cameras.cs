using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Shows spectators where a computer player looks: at the legend that is closest to a fight.
// A person's camera reports by itself, until the person leaves: then there is still something to see, but no name over a legend.
sealed class Cameras(Battle battle, Broadcaster broadcaster)
{
    const float ReportEvery = 0.5f;

    // Seconds for which the camera stays on a legend at least: one that jumps from fight to fight is hard to watch.
    const float StayAtLeast = 6;

    readonly Dictionary<Commander, (Legend Legend, float Since)> followed = [];
    float reportAt;

    public void Update()
    {
        if (battle.Time < reportAt || !broadcaster.Views.Any(view => view.Viewer == null))
            return;
        reportAt = battle.Time + ReportEvery;
        foreach (var side in battle.Sides)
        foreach (var commander in side.Commanders)
            if (!broadcaster.Views.Any(view => view.Viewer == commander) && Follow(side, commander) is { } legend)
                Tell(commander, legend);
    }

    Legend? Follow(Side side, Commander commander)
    {
        bool isFollowing = followed.TryGetValue(commander, out var last);
        if (isFollowing && last.Legend.IsAlive && battle.Time - last.Since < StayAtLeast)
            return last.Legend;
        var next = side
            .Legends.Where(legend => legend.Commander == commander && legend.IsAlive)
            .MinBy(legend => side.Other.Legends.Where(foe => foe.IsAlive).Select(foe => Distance(legend, foe)).DefaultIfEmpty().Min());
        if (next == null)
            return isFollowing ? last.Legend : null;
        followed[commander] = (next, battle.Time);
        return next;
    }

    static float Distance(Unit one, Unit other) => Vector2.DistanceSquared(one.Place, other.Place);

    void Tell(Commander commander, Legend legend)
    {
        var focus = new Fields(4).Put("k", commander.Key).Put("x", legend.Place.X).Put("y", legend.Place.Y);
        if (!commander.IsHuman)
            focus.Put("s", legend.Id);
        broadcaster.TellSpectators("cf", focus);
    }
}
