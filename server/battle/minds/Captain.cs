using System.Numerics;

namespace Quorvale.Battlefield;

/// Where a captain wants legends, and for what.
sealed record Call(Vector2 Place, Unit? Target, int Needed)
{
    public int Gathered { get; set; }
}

/// Thinks for a whole side of computer players: when to go together, and where.
sealed class Captain(Battle battle, Side side)
{
    const float ThinksEvery = 2;

    Call? call;
    string? push;

    public void Begin() => battle.Every(ThinksEvery, Think);

    public Call? CallFor(Legend legend) => side.Plan.Skill.FollowsCaptain || call?.Target == null ? call : null;

    public string LaneFor(Legend legend) => push ?? (legend.Will.Lane == "nex" ? "mid" : legend.Will.Lane);

    void Think()
    {
        call = Defence() ?? Hunt();
        if (call != null)
            call.Gathered = Alive(side).Count(legend => Ellipse.Distance(legend.Place, call.Place) < 7);
        push = side.Plan.Skill.FollowsCaptain && battle.Time > side.Plan.Skill.GroupsAfter ? Weakest() : null;
    }

    static List<Legend> Alive(Side side) => side.Legends.FindAll(legend => legend.IsAlive);

    /// The core in danger calls everybody.
    Call? Defence()
    {
        var guests = Alive(side.Other).FindAll(foe => foe.DistanceTo(side.Core) < 13);
        return guests.Count == 0 || !side.HasOpenBase ? null : new(Vector2.Lerp(side.Core.Place, guests[0].Place, 0.3f), null, 1);
    }

    /// The dragon, when more of the own legends stand than of the foes.
    Call? Hunt()
    {
        if (!side.Plan.Skill.FollowsCaptain || battle.Units.OfType<Dragon>().FirstOrDefault(dragon => dragon.IsAlive && dragon.CanBeHarmed) is not { } dragon)
            return null;
        var ours = Alive(side).FindAll(legend => legend.Health > legend.FullHealth * 0.6f);
        return ours.Count >= 4 && ours.Count > Alive(side.Other).Count && ours.Average(legend => legend.Level) >= 6 ? new(dragon.Place, dragon, 4) : null;
    }

    /// The lane on which the foes have the fewest towers left, then the one that is furthest on.
    string Weakest() => battle.Map.Lanes.Values.MinBy(lane => side.Other.Towers.Where(tower => tower.Lane == lane).Sum(tower => 1 + tower.Health / tower.FullHealth))!.Name;
}
