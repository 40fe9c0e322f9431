namespace Quorvale.Battlefield;

// Leads a group to the nearest building that can be harmed: after a won fight, when the side is far ahead, and now and then anyway.
sealed class Siege(Battle battle, Side side)
{
    // Seconds from the beginning of one siege to the next, and for which each lasts. In between a side earns gold on all lanes.
    const float Every = 70,
        Lasts = 60;

    // How much stronger than the foes the group must be to set out, to go on, and to set out at any time.
    const float Begins = 1.05f,
        GoesOn = 0.85f,
        Superior = 1.5f;

    // The group gathers a little before the middle of the lane, and waits for the wave just out of the building's reach.
    const float BeforeMiddle = 2,
        OutOfReach = 0.5f;

    // How far from the lane and from the gathering place a legend still belongs to the group.
    const float Aside = 5,
        Behind = 4;

    readonly Skill skill = side.Plan.Skill;
    Tower? goal;
    bool isMarching;

    bool IsLate => battle.Time > skill.GroupsAfter;
    bool IsTime => IsLate && (battle.Time - skill.GroupsAfter) % Every < Lasts;

    public Rally? Plan(List<Legend> group, List<Legend> foes, int groupSize)
    {
        // human players choose their sieges themselves
        if (!skill.FollowsCaptain)
            return null;
        bool hasWonFight = side.Captain.IsOutnumbering;
        float balance = CombatPower.Of(group) / (CombatPower.Of(foes) + 1);
        if (!hasWonFight && !IsTime && !(IsLate && balance > Superior) || balance < GoesOn || goal is { IsAlive: false })
            goal = null;
        else if (goal == null && balance > Begins)
        {
            goal = side.Other.Towers.Append(side.Other.Core).Where(tower => tower.CanBeHarmed).MinBy(tower => group.Sum(tower.DistanceTo));
            isMarching = false;
        }
        if (goal == null)
            return null;
        var lane = goal.Lane ?? OpenLane;
        float half = lane.Length / 2 - BeforeMiddle;
        int ready = group.Count(legend => lane.DistanceTo(legend.Place) < Aside && lane.WayOf(side.Index, legend.Place) > half - Behind);
        isMarching = hasWonFight || ready >= (isMarching ? groupSize : Math.Max(groupSize, group.Count - 1));
        return new(
            goal,
            lane.At(side.Index, isMarching ? lane.WayOf(side.Index, goal.Place) - goal.Rules.AttackRange - OutOfReach : half),
            group
        );
    }

    // The way to the core.
    Lane OpenLane => side.Lane(battle.Map.Lanes.Values.First(lane => side.Other.Towers.All(tower => tower.Lane != lane)).Name);
}
