using Engine;

namespace Quorvale.Battlefield;

// The numbers that clients show over units: what legends deal and take, and how they are healed. What creeps do to each other has none.
sealed class Blows(Battle battle, Broadcaster broadcaster)
{
    // Small changes, such as the hits of creeps, are summed up over so many seconds: their single numbers would hide the fight.
    const float SumTime = 1;

    // Smaller changes are not shown, such as what a shield has left of a blow.
    const float Least = 0.5f;

    readonly Dictionary<(Unit, HealthChange), float> sums = [];

    public void Take(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical)
    {
        if (amount < Least || (unit is not Legend && by is not Legend))
            return;
        if (by is Legend or Tower or Monster)
            Tell(unit, amount, kind, by, isCritical);
        else if (!sums.TryAdd((unit, kind), amount))
            sums[(unit, kind)] += amount;
        else
            battle.After(SumTime, () => TellSum(unit, kind));
    }

    void TellSum(Unit unit, HealthChange kind)
    {
        if (sums.Remove((unit, kind), out float sum) && unit.IsAlive)
            Tell(unit, sum, kind, null, isCritical: false);
    }

    void Tell(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical)
    {
        var fields = new Fields(9)
            .Put("id", unit.Id)
            .Put("amount", (int)MathF.Ceiling(amount))
            .Put("type", (int)kind)
            .Put("d", by == null || unit.Place.X >= by.Place.X ? 1 : -1)
            .Put("x", unit.Place.X)
            .Put("y", unit.Place.Y)
            .Put("crit", isCritical)
            .Put("per", amount / unit.FullHealth);
        broadcaster.Tell("tick", kind == HealthChange.Healing ? fields.Put("he", false) : fields, unit);
    }
}
