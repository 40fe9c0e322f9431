namespace Quorvale.Battlefield;

// What a legend carries.
sealed class Bag(Legend legend)
{
    readonly BattleRules rules = legend.Battle.Rules;
    readonly List<Item> items = [];
    bool wasAtHome = true;

    public IReadOnlyList<Item> Items => items;

    // Grows whenever something here has changed.
    public int Changes { get; private set; }

    // Of boots only the fastest pair counts.
    public Stats Stats
    {
        get
        {
            var stats = new Stats();
            float speed = 0;
            foreach (var item in items)
                if (item.IsAtHand && item.Rules.Stats is { } more)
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
        : items.Count - PartsFor(item).Count >= rules.Game.InventorySlots ? "No room for more items!"
        : null;

    public void Buy(ItemRules item, Commander by)
    {
        int price = PriceOf(item);
        by.Gold -= price;
        legend.Deeds.GoldSpent += price;
        PartsFor(item).ForEach(part => items.Remove(part));
        items.Add(new(item) { IsAtHand = legend.IsAtHome || !legend.IsAlive });
        Change();
        legend.Battle.Audience?.Buys(legend, item, by);
    }

    // For nothing.
    public void Receive(ItemRules item)
    {
        items.Add(new(item) { IsAtHand = true });
        Change();
    }

    public bool Sell(ItemRules rules)
    {
        if (items.Find(item => item.Rules == rules) is not { } item)
            return false;
        legend.Commander.Gold += (int)(rules.Cost * this.rules.Game.SellShare);
        Remove(item);
        return true;
    }

    // Uses up a thing for this moment, if there is one at hand.
    public ItemUse? Take(UseMoment moment)
    {
        var item = items.Find(item => item.IsAtHand && item.Rules.Use?.When == moment);
        if (item != null)
            Remove(item);
        return item?.Rules.Use;
    }

    // Things serve by themselves when their moment has come.
    public void Use()
    {
        bool isLeaving = wasAtHome && !legend.IsAtHome;
        wasAtHome = legend.IsAtHome;
        if (wasAtHome && items.Exists(item => !item.IsAtHand))
            TakeAll();
        if (!items.Exists(item => item.IsAtHand && item.Rules.Use != null))
            return;
        if (legend.Health < legend.FullHealth / 2 && !legend.Effects.Has(EffectKind.Regeneration))
            Serve(Take(UseMoment.Hurt));
        if (legend.Mana < legend.FullMana * 0.3f)
            Serve(Take(UseMoment.Tired));
        if (legend.Health < legend.FullHealth * 0.8f && !IsFoeWithin(8))
            Serve(Take(UseMoment.Resting));
        if (isLeaving)
            Serve(Take(UseMoment.Leaving));
        if (IsFoeWithin(6))
            Serve(Take(UseMoment.Fight));
    }

    void Serve(ItemUse? use)
    {
        if (use == null)
            return;
        if (use.Heal > 0)
            legend.Effects.Add(EffectKind.Regeneration, use.Time, use.Heal / use.Time);
        for (int second = 1; use.Mana > 0 && second <= use.Time; second++)
            legend.Battle.After(second, () => legend.Mana += use.Mana / use.Time);
        if (use.Stats != null)
            legend.Strengths.Boost(use.Stats, use.Time);
    }

    bool IsFoeWithin(float distance) => legend.Army.Other.Legends.Exists(foe => foe.IsAlive && foe.DistanceTo(legend) < distance);

    void Remove(Item item)
    {
        items.Remove(item);
        Change();
    }

    void TakeAll()
    {
        foreach (var item in items.FindAll(item => !item.IsAtHand))
        {
            item.IsAtHand = true;
            legend.Battle.Audience?.Takes(legend, item.Rules);
        }
        Change();
    }

    void Change()
    {
        Changes++;
        legend.RefreshAndGain();
    }

    // The owned parts that go into an item, each once; parts of parts where the part itself is missing.
    List<Item> PartsFor(ItemRules item)
    {
        List<Item> parts = [],
            left = [.. items];
        List<string> wanted = [.. item.Requires];
        while (wanted.Count > 0)
        {
            foreach (var part in left.FindAll(part => wanted.Remove(part.Rules.Key)))
            {
                parts.Add(part);
                left.Remove(part);
            }
            wanted = [.. wanted.SelectMany(name => rules.Items[name].Requires)];
        }
        return parts;
    }
}
