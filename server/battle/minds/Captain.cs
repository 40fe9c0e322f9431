using System.Numerics;

namespace Quorvale.Battlefield;

// Where a captain wants the legends, and for which prey.
sealed record Call(Vector2 Place, Unit? Prey = null, bool IsReady = false);

// Thinks for a whole side of computer players: when to go together, and where.
sealed class Captain(Battle battle, Side side)
{
    const float ThinksEvery = 1,
        Together = 8,
        WaitsAtMost = 25,
        SecondsForFront = 180;

    // In between everybody earns gold on their own lane.
    const float SiegeEvery = 120,
        SiegeLasts = 50;

    readonly Skill skill = side.Plan.Skill;
    Call? call;
    Lane? siege;
    bool isMarching;
    float waitsSince;

    // Most of the foes are down.
    public bool IsChance { get; private set; }

    // All go together, the hunter too.
    public bool IsSieging => siege != null;

    public void Begin() => battle.Every(ThinksEvery, Think);

    // Legends of a player who looks elsewhere come only when the core is in danger.
    public Call? CallFor(Legend legend) => skill.FollowsCaptain || legend.Will.IsGuarding || side.HasOpenBase ? call : null;

    public Lane LaneFor(Legend legend) => siege ?? side.Lane(legend.Will.Lane);

    void Think()
    {
        var (ours, theirs) = (Alive(side), Alive(side.Other));
        IsChance = ours.Count >= theirs.Count + Math.Min(2, side.Legends.Count);
        call = IsChance ? null : Defence(theirs);
        if (!skill.FollowsCaptain)
            return;
        call ??= Hunt(ours, theirs);
        siege = call == null && (IsChance || IsSiegeTime) ? Weakest() : null;
        if (siege != null && !IsChance)
            call = March(siege, ours, theirs);
    }

    // So many are a group.
    int Enough => Math.Clamp(side.Legends.Count - 1, 1, 3);

    bool IsSiegeTime => battle.Time > skill.GroupsAfter && (battle.Time - skill.GroupsAfter) % SiegeEvery < SiegeLasts;

    static List<Legend> Alive(Side side) => side.Legends.FindAll(legend => legend.IsAlive);

    // Foes at the gates call everybody.
    Call? Defence(List<Legend> theirs)
    {
        var guests = theirs.FindAll(foe => foe.DistanceTo(side.Core) < 14);
        return side.HasOpenBase && guests.Count > 0 ? new(Vector2.Lerp(side.Core.Place, guests[0].Place, 0.25f)) : null;
    }

    // The dragon, when more of the own legends stand than of the foes.
    Call? Hunt(List<Legend> ours, List<Legend> theirs)
    {
        var dragon = battle.Units.OfType<Dragon>().FirstOrDefault(dragon => dragon.IsAlive && dragon.CanBeHarmed);
        var fit = ours.FindAll(legend => legend.Health > legend.FullHealth * 0.55f);
        bool isWorthIt = fit.Count > Enough && fit.Count > theirs.Count && theirs.Count > 1 && fit.Average(legend => legend.Level) > 5.5f;
        if (dragon == null || !isWorthIt)
            return null;
        return new(dragon.Place, dragon, IsReady: fit.Count(legend => legend.DistanceTo(dragon) < Together) >= Enough);
    }

    // First all together, then forward, and back when too few are left. A call only to those who must wait.
    Call? March(Lane lane, List<Legend> ours, List<Legend> theirs)
    {
        var ways = side.Towers.Where(tower => tower.Lane == lane).Select(tower => lane.WayOf(side.Index, tower.Place));
        float way = ways.DefaultIfEmpty(10).Max() + 2;
        int ready = ours.Count(legend => lane.DistanceTo(legend.Place) < 5 && lane.WayOf(side.Index, legend.Place) > way - 5);
        bool wasMarching = isMarching;
        isMarching = isMarching
            ? ready >= Enough && ours.Count >= theirs.Count - 1
            : ready >= Math.Max(Enough, ours.Count - 1) || (battle.Time > waitsSince + WaitsAtMost && ready >= Enough);
        if (wasMarching != isMarching)
            waitsSince = battle.Time;
        return isMarching ? null : new(lane.At(side.Index, way));
    }

    // The front towers first, the weakest before the others; later the lane on which the least is left.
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
