using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// A legend's inventory.
sealed class Bag(Legend legend)
{
    // Until this time purchases serve at once everywhere: the legends leave the base before a player has read the shop's offers.
    const float OpeningTime = 45;

    readonly BattleRules rules = legend.Battle.Rules;
    readonly List<Item> items = [];

    // Until this battle time the last consumable for a moment does its work, and the next one waits.
    readonly Dictionary<UseMoment, float> worksUntil = [];
    bool wasAtHome = true;

    public IReadOnlyList<Item> Items => items;

    // Whether purchases come to the legend wherever it stands, as in the lesson on shopping.
    public bool HasCourier { get; set; }

    // Incremented on every change, so that views know when to send the items again.
    public int Changes { get; private set; }

    // The sum of the stats of all that serves. For speed only the best item counts.
    public Stats Stats
    {
        get
        {
            var stats = new Stats();
            float speed = 0;
            foreach (var item in items.SelectMany(item => item.Serving))
                if (item.Rules.Stats is { } more)
                {
                    stats.Add(more);
                    speed = MathF.Max(speed, more[Stat.Speed]);
                }
            stats[Stat.Speed] = speed;
            return stats;
        }
    }

    public int PriceOf(ItemRules item) => item.Cost - PartsFor(item).Sum(part => part.Rules.Cost);

    public string? WhyNot(ItemRules item, float gold) =>
        PriceOf(item) > gold ? "Not enough gold!"
        : items.Count - PartsFor(item).Count >= Match.InventorySlots ? "No room for more items!"
        : null;

    public void Buy(ItemRules item, Commander by)
    {
        int price = PriceOf(item);
        by.Gold -= price;
        legend.Tally.GoldSpent += price;
        var parts = PartsFor(item);
        parts.ForEach(part => items.Remove(part));
        bool isUsable = legend.IsAtHome || !legend.IsAlive || HasCourier || legend.Battle.Time < OpeningTime;
        items.Add(new(item) { IsUsable = isUsable, Parts = parts });
        Change();
        legend.Battle.Listener?.OnItemBought(legend, item, by);
    }

    // Adds an item free of charge.
    public void Receive(ItemRules item)
    {
        items.Add(new(item) { IsUsable = true });
        Change();
    }

    public bool Sell(ItemRules rules)
    {
        if (items.Find(item => item.Rules == rules) is not { } item)
            return false;
        legend.Commander.Gold += Match.GetSellValue(rules.Cost);
        Remove(item);
        return true;
    }

    // Removes a usable consumable that is meant for this moment, if there is one, and returns what it does.
    public ItemUse? Take(UseMoment moment)
    {
        var item = items.Find(item => item.IsUsable && item.Rules.Use?.When == moment);
        if (item != null)
            Remove(item);
        return item?.Rules.Use;
    }

    // Delivers items at the base, and uses consumables automatically when their condition is met.
    public void Use()
    {
        bool isLeaving = wasAtHome && !legend.IsAtHome;
        wasAtHome = legend.IsAtHome;
        if (wasAtHome || HasCourier)
            Deliver();
        if (!items.Exists(item => item.IsUsable && item.Rules.Use != null))
            return;
        if (legend.Health < legend.FullHealth / 2)
            Apply(UseMoment.Hurt);
        if (legend.Mana < legend.FullMana / 3)
            Apply(UseMoment.Tired);
        if (legend.Health < legend.FullHealth * 0.8f && !IsFoeWithin(8))
            Apply(UseMoment.Resting);
        if (isLeaving)
            Apply(UseMoment.Leaving);
        if (IsFoeWithin(6))
            Apply(UseMoment.Fight);
    }

    void Apply(UseMoment moment)
    {
        var battle = legend.Battle;
        if (battle.Time < worksUntil.GetValueOrDefault(moment) || Take(moment) is not { } use)
            return;
        worksUntil[moment] = battle.Time + use.Time;
        if (use.Heal > 0 && legend.Effects.Amount(EffectKind.Regeneration) == 0)
            legend.Effects.Add(EffectKind.Regeneration, use.Time); // only shows it, as a spell's would take its place
        for (int second = 1; use.Heal + use.Mana > 0 && second <= use.Time; second++)
            battle.After(second, () => Restore(use.Heal / use.Time, use.Mana / use.Time));
        if (use.Stats != null)
            legend.StatCalculator.Boost(use.Stats, use.Time);
    }

    void Restore(float health, float mana)
    {
        legend.Heal(health);
        legend.Mana += mana;
    }

    bool IsFoeWithin(float distance) => legend.Army.Other.Legends.Exists(foe => foe.IsAlive && foe.DistanceTo(legend) < distance);

    void Remove(Item item)
    {
        items.Remove(item);
        Change();
    }

    // Brings what was bought away from the base.
    void Deliver()
    {
        if (items.TrueForAll(item => item.IsUsable))
            return;
        foreach (var item in items.FindAll(item => !item.IsUsable))
        {
            item.IsUsable = true;
            legend.Battle.Listener?.OnItemDelivered(legend, item.Rules);
        }
        Change();
    }

    void Change()
    {
        Changes++;
        legend.RefreshAndGain();
    }

    List<Item> PartsFor(ItemRules item) =>
        Match.GetOwnedParts(item.Requires, items, part => part.Rules.Key, name => rules.Items[name].Requires);
}
