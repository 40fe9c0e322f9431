namespace Quorvale.Battlefield;

// Calculates a legend's stats from its class, level, training, items and temporary potion boosts.
sealed class StatCalculator(Legend legend, Stats training)
{
    // With the battle time at which each ends.
    readonly Dictionary<Stats, float> boosts = [];

    // The same boost again only lasts longer.
    public void Boost(Stats more, float time)
    {
        boosts[more] = legend.Battle.Time + time;
        Refresh();
    }

    public void Step()
    {
        foreach (var (boost, end) in boosts)
            if (legend.Battle.Time >= end && boosts.Remove(boost))
                Refresh();
    }

    // Call this after any of the inputs has changed.
    public void Refresh()
    {
        var stats = legend.Stats;
        var rules = legend.Rules;
        var items = legend.Bag.Stats;
        foreach (var boost in boosts.Keys)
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
