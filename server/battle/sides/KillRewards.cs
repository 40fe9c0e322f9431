/*
 * Pays out when a unit dies. `Divide` works out who was near and who gets the kill, shares the
 * experience among them, then hands out gold by the kind of unit: to killer and helpers for a
 * legend, to a whole side for a building or boss, and to the killer or those near for the rest. It
 * ends with the tallies and the listener's news of the death.
 */
namespace Quorvale.Battlefield;

// Hands out the gold and experience for a unit's death.
static class KillRewards
{
    public static void Divide(Unit fallen, Unit? by)
    {
        var battle = fallen.Battle;
        var rules = battle.Rules.Game;
        var near = Foes(fallen).Where(legend => legend.IsAlive && legend.DistanceTo(fallen) <= rules.ExperienceRange).ToList();
        // If no legend struck the last blow, a fallen legend's latest attacker within `AssistTime`
        // gets the kill. For other units there is then no killer.
        var killer = by as Legend ?? (fallen as Legend)?.RecentAttackers.Last(rules.AssistTime);
        // A killer from afar shares in the experience too, but is counted only once.
        if (killer != null && !near.Contains(killer))
            near.Add(killer);
        // The total is split evenly: 60 among three legends gives 20 each. With nobody near, it is
        // lost.
        float experience = fallen is Legend ? rules.KillExperience + rules.KillExperiencePerLevel * fallen.Level : fallen.Rules.Experience;
        foreach (var one in near)
            one.Growth.Learn(experience / near.Count);

        switch (fallen)
        {
            // Returns early because `PayForLegend` does its own tallying, and the count below
            // would add the kill twice.
            case Legend victim:
                var helpers = victim.RecentAttackers.Others(killer, rules.AssistTime);
                PayForLegend(victim, killer, helpers);
                battle.Listener?.OnDeath(fallen, killer ?? by, helpers);
                return;
            case Building:
                PayAll(battle.Sides[1 - fallen.Side], fallen);
                break;
            // Goes by the side of the unit that struck the last blow, legend or not, so `by` must
            // not be null here.
            case Monster { IsBoss: true }:
                PayAll(battle.Sides[by!.Side], fallen);
                break;
            default:
                PayForCreep(fallen, killer, near);
                break;
        }
        killer?.Tally.Count(fallen);
        battle.Listener?.OnDeath(fallen, by, []);
    }

    /// <summary>
    /// A neutral unit is everybody's foe, so legends of both sides can learn from it.
    /// </summary>
    static IEnumerable<Legend> Foes(Unit fallen) =>
        fallen.Side == Unit.Neutral ? fallen.Battle.Sides.SelectMany(side => side.Legends) : fallen.Battle.Sides[1 - fallen.Side].Legends;

    static void PayForLegend(Legend victim, Legend? killer, IReadOnlyList<Legend> helpers)
    {
        var rules = victim.Battle.Rules.Game;
        float gold = rules.KillGold + rules.KillGoldPerLevel * victim.Level;
        // Counted even when nobody gets the kill.
        victim.Battle.Sides[victim.Side].Deaths++;
        if (killer != null)
        {
            victim.Battle.Sides[killer.Side].CountKill();
            killer.Earn(gold, victim, isLastHit: true);
            killer.Tally.Count(victim);
        }
        foreach (var helper in helpers)
        {
            // Helpers are paid on top of the killer, who keeps the full amount. With 250 gold and
            // a share of 0.5, two helpers get 62.5 each.
            helper.Earn(gold * rules.AssistShare / helpers.Count, victim, isLastHit: false);
            helper.Tally.Assists++;
        }
    }

    // Every legend of the side earns the same. A monster's gold lies on the ground for human players.
    static void PayAll(Side side, Unit fallen)
    {
        foreach (var commander in side.Commanders)
        {
            // Paid per legend led, alive or fallen: a commander of three gets 300 for a unit worth
            // 100.
            float gold = fallen.Rules.Gold * side.Legends.Count(legend => legend.Commander == commander);
            if (gold > 0 && fallen is Monster && commander.IsHuman)
                fallen.Battle.Loot.Drop(gold, fallen.Place, commander);
            else
                commander.Earn(gold);
        }
    }

    static void PayForCreep(Unit fallen, Legend? killer, List<Legend> near)
    {
        // One member means the last monster of its camp, counting the fallen one itself. Only then
        // does a human's gold drop as loot, and earlier kills pay at once.
        bool isCampCleared = fallen is Monster { Group.Members.Count: 1 };
        if (killer != null && isCampCleared && killer.Commander.IsHuman)
            fallen.Battle.Loot.Drop(fallen.Rules.Gold, fallen.Place, killer.Commander, killer);
        else if (killer != null)
            killer.Earn(fallen.Rules.Gold, fallen, isLastHit: true);
        else
            foreach (var legend in near)
                legend.Earn(fallen.Rules.Gold * fallen.Battle.Rules.Game.NearGoldShare / near.Count, fallen, isLastHit: false);
    }
}
