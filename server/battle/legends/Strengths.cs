namespace Quorvale.Battlefield;

// A legend's values: those of its class and its level, its training and its things, and what a potion adds for a while.
sealed class Strengths(Legend legend, Stats training)
{
    Stats boost = new();
    float boostEnds = float.PositiveInfinity;

    public void Boost(Stats more, float time)
    {
        (boost, boostEnds) = (more, legend.Battle.Time + time);
        Refresh();
    }

    public void Step()
    {
        if (legend.Battle.Time < boostEnds)
            return;
        (boost, boostEnds) = (new(), float.PositiveInfinity);
        Refresh();
    }

    // Works them out again after something has changed.
    public void Refresh()
    {
        var (stats, rules) = (legend.Stats, legend.Rules);
        var things = legend.Bag.Stats;
        things.Add(boost);
        stats.Clear();
        stats.Add(rules.Base);
        stats.Add(rules.PerLevel, legend.Level - 1);
        float attackSpeed = stats[Stat.AttackSpeed] * (1 + things[Stat.AttackSpeed] + training[Stat.AttackSpeed]),
            speed = (stats[Stat.Speed] + things[Stat.Speed]) * (1 + training[Stat.Speed]);
        stats.Add(things);
        stats.Add(training);
        (stats[Stat.AttackSpeed], stats[Stat.Speed]) = (attackSpeed, speed);
        stats[Stat.Cooldown] = MathF.Min(stats[Stat.Cooldown], legend.Battle.Rules.Game.MaxCooldown);
        stats[Stat.Health] *= legend.Army.Plan.LegendHealthFactor;
        legend.Touch();
    }
}
