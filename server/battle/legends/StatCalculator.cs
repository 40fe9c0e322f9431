namespace Quorvale.Battlefield;

// Calculates a legend's stats from its class, level, training, items and temporary potion boost.
sealed class StatCalculator(Legend legend, Stats training)
{
    Stats boost = new();
    float boostEnds = float.PositiveInfinity;

    public void Boost(Stats more, float time)
    {
        boost = more;
        boostEnds = legend.Battle.Time + time;
        Refresh();
    }

    public void Step()
    {
        if (legend.Battle.Time < boostEnds)
            return;
        boost = new();
        boostEnds = float.PositiveInfinity;
        Refresh();
    }

    // Call this after any of the inputs has changed.
    public void Refresh()
    {
        var stats = legend.Stats;
        var rules = legend.Rules;
        var items = legend.Bag.Stats;
        items.Add(boost);
        stats.Clear();
        stats.Add(rules.Base);
        stats.Add(rules.PerLevel, legend.Level - 1);
        float attackSpeed = stats[Stat.AttackSpeed] * (1 + items[Stat.AttackSpeed] + training[Stat.AttackSpeed]),
            speed = (stats[Stat.Speed] + items[Stat.Speed]) * (1 + training[Stat.Speed]);
        stats.Add(items);
        stats.Add(training);
        stats[Stat.AttackSpeed] = attackSpeed;
        stats[Stat.Speed] = speed;
        stats[Stat.Cooldown] = MathF.Min(stats[Stat.Cooldown], legend.Battle.Rules.Game.MaxCooldown);
        stats[Stat.Health] = MathF.Round(stats[Stat.Health] * legend.Army.Plan.LegendHealthFactor); // whole, as players read it
        legend.MarkChanged();
    }
}
