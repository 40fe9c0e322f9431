using System.Numerics;

namespace Quorvale.Battlefield;

// Plans for a whole side: who goes together, and where. In this order: defend, hunt the dragon, attack.
sealed class Captain(Battle battle, Side side)
{
    const float ThinksEvery = 1;

    // Seconds for which it stays with a plan.
    const float Patience = 6;

    // The share of health with which a legend joins a plan, and with which it stays.
    const float Fit = 0.5f,
        StillFit = 0.35f;

    // Foes this near to a tower or to the core of an open base attack it.
    const float NearTower = 12,
        NearCore = 18;

    // Defenders set out only if they would win with this share of their strength. Once a tower is defended, foes count up to this many
    // times as far away, and legends on their way there are chosen again even if others are somewhat nearer.
    const float Doubt = 0.8f,
        Resolve = 1.3f;

    // The dragon is worth a fight from this average level on. The hunters wait for each other within this distance.
    const float DragonLevel = 5.5f,
        Together = 8;

    readonly Skill skill = side.Plan.Skill;
    readonly Siege siege = new(battle, side);
    Rally? rally;
    float changesAt;
    Tower? defended;

    // The side clearly has more legends alive than its foes.
    public bool IsOutnumbering { get; private set; }

    // The building that the legends near it attack together, even in its fire.
    public Tower? Prize { get; private set; }

    // At first every lane copes by itself, and a player's legends leave the buildings to the player.
    bool IsLate => battle.Time > skill.GroupsAfter;

    // The smallest number of legends that counts as a group.
    int GroupSize => Math.Clamp(side.Legends.Count - 1, 1, 3);

    public void Begin() => battle.Every(ThinksEvery, Think);

    public Rally? RallyFor(Legend legend) => rally?.Called.Contains(legend) == true ? rally : null;

    void Think()
    {
        var ours = side.Legends.FindAll(legend => legend.IsAlive);
        var theirs = side.Other.Legends.FindAll(legend => legend.IsAlive);
        var fit = ours.FindAll(IsFit);
        IsOutnumbering = ours.Count >= theirs.Count + Math.Max(1, side.Legends.Count / 2);
        Prize = skill.FollowsCaptain || IsLate ? Assault.Find(side) : null;
        Follow(Defence(ours, theirs) ?? Hunt(fit, theirs) ?? (fit.Count >= GroupSize ? siege.Plan(fit, theirs, GroupSize) : null));
    }

    // Only an attacked core changes a fresh plan, or everybody would turn on the way.
    void Follow(Rally? plan)
    {
        if (plan?.Cause != rally?.Cause)
        {
            if (battle.Time < changesAt && !side.Core.IsUnderAttack)
                return;
            changesAt = battle.Time + Patience;
        }
        rally = plan;
    }

    // A player's legends that shall hold back stay where they are.
    bool IsFit(Legend legend) =>
        legend.Health > legend.FullHealth * (RallyFor(legend) == null ? Fit : StillFit)
        && !legend.Directives.IsGuarding
        && legend.Directives.Stance != Stance.Defensive;

    // Calls as many legends as it takes to the core of an open base at the first sign of danger, everybody once it is hit, and to a tower
    // those who can hold it.
    Rally? Defence(List<Legend> ours, List<Legend> theirs)
    {
        var core = side.Core;
        var intruders = side.HasOpenBase ? theirs.FindAll(foe => foe.DistanceTo(core) < NearCore) : [];
        if (intruders.Count > 0 || core.IsUnderAttack)
        {
            var danger = intruders.MinBy(core.DistanceTo) as Unit ?? core;
            return new(core, Vector2.Lerp(core.Place, danger.Place, 0.25f), core.IsUnderAttack ? ours : Helpers(core, intruders));
        }
        defended = IsLate ? side.Towers.FirstOrDefault(tower => tower.CanBeHarmed && IsWorthDefending(tower)) : null;
        if (defended == null)
            return null;
        var attackers = Attackers(defended);
        var helpers = Helpers(defended, attackers);
        // the stronger group goes for the nearest attacker
        var near = helpers.FindAll(legend => legend.DistanceTo(defended) < Together);
        return new(
            defended,
            Vector2.Lerp(defended.Place, core.Place, 0.12f),
            helpers,
            attackers.MinBy(defended.DistanceTo),
            IsReady: CombatPower.Of(near) > CombatPower.Of(attackers)
        );

        bool IsWorthDefending(Tower tower) =>
            Attackers(tower) is { Count: > 1 } attackers
            && CombatPower.Of(Helpers(tower, attackers)) * (tower == defended ? 1 : Doubt) > CombatPower.Of(attackers);

        List<Legend> Attackers(Tower tower) => theirs.FindAll(foe => foe.DistanceTo(tower) < (tower == defended ? Resolve : 1) * NearTower);

        // those who are on their way already go on
        List<Legend> Helpers(Tower tower, List<Legend> foes) =>
            [.. ours.OrderBy(legend => legend.DistanceTo(tower) / (RallyFor(legend) == null ? 1 : Resolve)).Take(foes.Count + 1)];
    }

    // Rallies at the dragon when the side has more healthy legends than the foes have living ones, and nothing to fear at home.
    Rally? Hunt(List<Legend> fit, List<Legend> theirs)
    {
        bool isWorthIt =
            skill.FollowsCaptain
            && !side.HasOpenBase
            && fit.Count > GroupSize
            && fit.Count > theirs.Count
            && theirs.Count > 1
            && fit.Average(legend => legend.Level) > DragonLevel;
        if (!isWorthIt || battle.Units.OfType<Dragon>().FirstOrDefault(dragon => dragon.IsAlive && dragon.CanBeHarmed) is not { } dragon)
            return null;
        var place = Vector2.Lerp(dragon.Place, side.Core.Place, 0.25f);
        return new(dragon, place, fit, dragon, IsReady: fit.Count(legend => legend.DistanceTo(dragon) < Together) >= GroupSize);
    }
}
