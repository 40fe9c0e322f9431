using System.Numerics;

namespace Quorvale.Battlefield;

// Plans for a whole side of computer players: when to group up, and where.
sealed class Captain(Battle battle, Side side)
{
    const float ThinksEvery = 1,
        Together = 8,
        WaitsAtMost = 25,
        SecondsForFront = 180;

    // Between sieges each legend earns gold on its own lane.
    const float SiegeEvery = 120,
        SiegeLasts = 50;

    readonly Skill skill = side.Plan.Skill;
    Rally? rally;
    Lane? siege;
    bool isMarching;
    float waitsSince;

    // The side clearly has more legends alive than its foes.
    public bool IsOutnumbering { get; private set; }

    // All legends push one lane, including the one from the jungle.
    public bool IsSieging => siege != null;

    public void Begin() => battle.Every(ThinksEvery, Think);

    // A human player's legends follow a rally only when they guard the core or the base is open.
    public Rally? RallyFor(Legend legend) => skill.FollowsCaptain || legend.Directives.IsGuarding || side.HasOpenBase ? rally : null;

    public Lane LaneFor(Legend legend) => siege ?? side.Lane(legend.Directives.Lane);

    void Think()
    {
        var ours = Alive(side);
        var theirs = Alive(side.Other);
        IsOutnumbering = ours.Count >= theirs.Count + Math.Min(2, side.Legends.Count);
        rally = IsOutnumbering ? null : Defence(theirs);
        if (!skill.FollowsCaptain)
            return;
        rally ??= Hunt(ours, theirs);
        siege = rally == null && (IsOutnumbering || IsSiegeTime) ? Weakest() : null;
        if (siege != null && !IsOutnumbering)
            rally = March(siege, ours, theirs);
    }

    // The smallest number of legends that counts as a group.
    int GroupSize => Math.Clamp(side.Legends.Count - 1, 1, 3);

    bool IsSiegeTime => battle.Time > skill.GroupsAfter && (battle.Time - skill.GroupsAfter) % SiegeEvery < SiegeLasts;

    static List<Legend> Alive(Side side) => side.Legends.FindAll(legend => legend.IsAlive);

    // Rallies everybody when foes are near the core of an open base.
    Rally? Defence(List<Legend> theirs)
    {
        var intruders = theirs.FindAll(foe => foe.DistanceTo(side.Core) < 14);
        return side.HasOpenBase && intruders.Count > 0 ? new(Vector2.Lerp(side.Core.Place, intruders[0].Place, 0.25f)) : null;
    }

    // Rallies at the dragon when the side has more healthy legends than the foes have living ones.
    Rally? Hunt(List<Legend> ours, List<Legend> theirs)
    {
        var dragon = battle.Units.OfType<Dragon>().FirstOrDefault(dragon => dragon.IsAlive && dragon.CanBeHarmed);
        var fit = ours.FindAll(legend => legend.Health > legend.FullHealth * 0.55f);
        bool isWorthIt =
            fit.Count > GroupSize && fit.Count > theirs.Count && theirs.Count > 1 && fit.Average(legend => legend.Level) > 5.5f;
        if (dragon == null || !isWorthIt)
            return null;
        return new(dragon.Place, dragon, IsReady: fit.Count(legend => legend.DistanceTo(dragon) < Together) >= GroupSize);
    }

    // Gathers the legends, advances, and gathers again when too few are left. Returns null while they advance.
    Rally? March(Lane lane, List<Legend> ours, List<Legend> theirs)
    {
        var ways = side.Towers.Where(tower => tower.Lane == lane).Select(tower => lane.WayOf(side.Index, tower.Place));
        float way = ways.DefaultIfEmpty(10).Max() + 2;
        int ready = ours.Count(legend => lane.DistanceTo(legend.Place) < 5 && lane.WayOf(side.Index, legend.Place) > way - 5);
        bool wasMarching = isMarching;
        isMarching = isMarching
            ? ready >= GroupSize && ours.Count >= theirs.Count - 1
            : ready >= Math.Max(GroupSize, ours.Count - 1) || (battle.Time > waitsSince + WaitsAtMost && ready >= GroupSize);
        if (wasMarching != isMarching)
            waitsSince = battle.Time;
        return isMarching ? null : new(lane.At(side.Index, way));
    }

    // The lane of the weakest front tower; later in the battle, the lane with the least tower health left.
    Lane Weakest()
    {
        var towers = side.Other.Towers;
        var front = towers.Where(tower => tower.IsFront).MinBy(tower => tower.Health);
        if (front != null && battle.Time < skill.GroupsAfter + SecondsForFront)
            return front.Lane!;
        return battle
            .Map.Lanes.Values.Where(lane => !battle.Plan.IsSingleLane || lane.Name == "mid")
            .MinBy(lane => towers.Where(tower => tower.Lane == lane).Sum(tower => 1 + tower.Health / tower.FullHealth))!;
    }
}
