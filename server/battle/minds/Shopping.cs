namespace Quorvale.Battlefield;

// Buys what the tables recommend, in their order.
sealed class Shopping(Legend legend)
{
    // What a player may save before their legends help themselves: the shop has called for a while by then.
    const float Patience = 3600,
        LeftToPlayer = 1500;

    readonly BattleRules rules = legend.Battle.Rules;

    // There is much to fetch.
    public bool WantsHome => legend.Bag.Items.Where(item => !item.IsAtHand).Sum(item => item.Rules.Cost) > 900;

    public void Think()
    {
        var commander = legend.Commander;
        float gold =
            !commander.IsHuman ? commander.Gold
            : commander.Gold >= Patience ? commander.Gold - LeftToPlayer
            : 0;
        if (Next() is { } item && legend.Bag.WhyNot(item, gold) == null && IsPoorest(commander))
            legend.Bag.Buy(item, commander);
    }

    // Everybody gets something.
    bool IsPoorest(Commander commander) =>
        legend.Army.Legends.TrueForAll(other => other.Commander != commander || other.Deeds.GoldSpent >= legend.Deeds.GoldSpent - 400);

    ItemRules? Next()
    {
        foreach (string name in legend.Rules.Items?.Build ?? [])
        {
            var item = rules.Items[name];
            if (!legend.Bag.Items.Any(owned => owned.Rules == item || Contains(owned.Rules, name)))
                return item;
        }
        return null;
    }

    bool Contains(ItemRules item, string part) => item.Requires.Any(name => name == part || Contains(rules.Items[name], part));
}
