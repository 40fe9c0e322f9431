namespace Quorvale.Battlefield;

// Buys what the tables recommend, in their order.
sealed class Shopping(Legend legend, Skill skill)
{
    // A human player's legends shop by themselves only once this much gold has piled up, and leave the player the reserve.
    const float AutoShopGold = 3600,
        PlayerReserve = 1500;

    readonly BattleRules rules = legend.Battle.Rules;

    // The items waiting at the base are worth a trip.
    public bool WantsHome => legend.Bag.Items.Where(item => !item.IsUsable).Sum(item => item.Rules.Cost) > 900;

    public void Think()
    {
        var commander = legend.Commander;
        float gold =
            legend.Battle.Time < skill.ShopsAfter ? 0
            : !commander.IsHuman || commander.HasResigned ? commander.Gold
            : commander.Gold >= AutoShopGold ? commander.Gold - PlayerReserve
            : 0;
        if (Next() is not { } item || legend.Bag.WhyNot(item, gold) != null || !IsPoorest(commander))
            return;
        legend.Bag.Buy(item, commander);
        if (commander.IsHuman)
            Explain(commander);
    }

    // The purse stays full for a while, so one word is enough for several purchases.
    void Explain(Commander commander)
    {
        var battle = legend.Battle;
        if (battle.Time < commander.KnowsOfShoppingUntil)
            return;
        commander.KnowsOfShoppingUntil = battle.Time + 60;
        battle.Listener?.OnMessage(commander, "Your purse was full: your legends went shopping.");
    }

    // Spreads a shared purse evenly: a legend buys only if it hasn't spent much more than the others.
    bool IsPoorest(Commander commander) =>
        legend.Army.Legends.TrueForAll(other => other.Commander != commander || other.Tally.GoldSpent >= legend.Tally.GoldSpent - 400);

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
