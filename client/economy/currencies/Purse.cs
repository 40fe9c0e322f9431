/// <summary>The counters of what the player has, in the upper right corner.</summary>
static class Purse
{
    const float Top = 19,
        Height = 40,
        Margin = 20,
        BesideSettings = 86;

    // Between two counters. Most of it is covered by the second one's icon.
    const float Gap = 26;

    /// <summary>For the header of a menu. With boxes where those can be gained.</summary>
    public static SceneObject Create(bool withBoxes = false, bool isBesideSettings = false) =>
        Line(isBesideSettings ? BesideSettings : Margin, withBoxes ? [BoxesInMenu(), CoinsAndGems()] : [CoinsAndGems()]);

    /// <summary>For the town's own screen.</summary>
    public static SceneObject CreateForTown()
    {
        var boxes = Boxes();
        boxes.Add(new QuorvaleButton(() => LootBoxMenu.instance?.ShowMenu()));
        var keys = Counter.Create("key", Place.Center(84, Height));
        var coinsAndGems = CoinsAndGems();
        // it keeps its place while there are no boxes, because the first one flies there
        var pad = new SceneObject("Boxes", Place.Center(boxes.Place!.Size.X, Height)) { new LootBoxLandingPad(), boxes };
        var purse = Line(BesideSettings, [pad, coinsAndGems, keys]);
        purse.Add(
            new GemsDisplay
            {
                lootBoxPanel = boxes,
                basicLootBoxText = boxes.Find<Counter>()!,
                keyPanel = keys,
                keyText = keys.Find<Counter>()!,
                otherCurrenciesPanel = coinsAndGems,
            }
        );
        return purse;
    }

    static SceneObject Line(float right, SceneObject[] counters) =>
        new("Purse", Place.TopRight(right, Top, 0, Height))
        {
            new Row { Spacing = Gap, Fit = Fit.Width },
            counters,
        };

    static SceneObject CoinsAndGems()
    {
        var coins = Counter.Create("coin", Place.Center(150, Height), CurrencyDisplay.OpenShopCoins);
        var gems = Counter.Create("gem", Place.Center(150, Height), CurrencyDisplay.OpenShop);
        return new("Currencies", Place.Center(0, Height))
        {
            new CurrencyDisplay { coinText = coins.Find<Counter>()!, gemsText = gems.Find<Counter>()! },
            new Row { Spacing = Gap, Fit = Fit.Width },
            coins,
            gems,
        };
    }

    static SceneObject Boxes() => Counter.Create("loot-box", Place.Center(86, Height));

    static SceneObject BoxesInMenu()
    {
        var boxes = Boxes();
        boxes.Add(new LootBoxLandingPad());
        boxes.Add(new LootBoxCount { counter = boxes.Find<Counter>()! });
        return boxes;
    }
}
