namespace Quorvale.Battlefield;

// Finds a building that the legends near it can bring down together, although it shoots at them.
static class Assault
{
    const float Near = 11;

    // Legends with a smaller share of their health stand back.
    const float LeastHealth = 0.35f;

    // How much stronger the attackers must be than the defenders, and the share of their health that they will pay.
    const float Superiority = 1.2f,
        Price = 0.5f;

    // Scales both once the assault has begun.
    const float Resolve = 0.7f;

    // Seconds for getting there, and for which each creep draws the fire.
    const float Approach = 2,
        Distraction = 2;

    public static bool CanJoin(Legend legend, Tower tower) =>
        legend.IsAlive && legend.DistanceTo(tower) < Near && legend.Health > legend.FullHealth * LeastHealth;

    // The building that would fall first.
    public static Tower? Find(Side side) =>
        side
            .Other.Towers.Append(side.Other.Core)
            .Where(tower => tower.CanBeHarmed)
            .Select(tower => (Tower: tower, Seconds: SecondsFor(side, tower)))
            .Where(prize => prize.Seconds != null)
            .OrderBy(prize => prize.Seconds)
            .FirstOrDefault()
            .Tower;

    // How long it would take; null if it would fail.
    static float? SecondsFor(Side side, Tower tower)
    {
        var ours = side.Legends.FindAll(legend => CanJoin(legend, tower));
        if (ours.Count == 0)
            return null;
        float seconds = Approach + tower.BlowsLeft(ours.Sum(legend => legend.Weapon.Damage * legend.AttackSpeed));
        var theirs = side.Other.Legends.Where(foe => foe.IsAlive ? foe.DistanceTo(tower) < Near : IsBackIn(foe, tower, seconds));
        int creeps = tower.Battle.Around(tower.Place, tower.Rules.AttackRange).Count(unit => unit is Creep && unit.Side == side.Index);
        float shots =
            MathF.Max(0, seconds - Approach - creeps * Distraction)
            * tower.Rules.Base[Stat.AttackDamage]
            * tower.AttackSpeed
            * tower.Rules.Heat[^1];
        float doubt = side.Captain.Prize == tower ? Resolve : 1;
        bool canWin = CombatPower.Of(ours) > CombatPower.Of(theirs) * Superiority * doubt;
        return canWin && shots * doubt < ours.Sum(legend => legend.Health) * Price ? seconds : null;
    }

    // A fallen foe rises beside its core.
    static bool IsBackIn(Legend foe, Tower tower, float seconds) => tower is Core && foe.RisesAt < tower.Battle.Time + seconds;
}
