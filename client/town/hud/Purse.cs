using Quorvale;

/// Coins, gems and keys.
sealed class Purse : Component
{
    public required Counter coins,
        gems,
        keys;

    public static SceneObject Create()
    {
        var coins = Counter.Create("coin", Place.TopRight(340, 24, 150, 40), InAppPurchaseMenu.ShowOnCoins);
        var gems = Counter.Create("gem", Place.TopRight(198, 24, 122, 40), InAppPurchaseMenu.Show);
        var keys = Counter.Create("key", Place.TopRight(86, 24, 92, 40));
        return new("Purse", Place.Fill())
        {
            new Purse
            {
                coins = coins.Find<Counter>()!,
                gems = gems.Find<Counter>()!,
                keys = keys.Find<Counter>()!,
            },
            coins,
            gems,
            keys,
        };
    }

    protected override void FirstStep() => coins.Amount = gems.Amount = keys.Amount = 0;

    protected override void Step()
    {
        Show(coins, State.profile.t?.Coins);
        Show(gems, State.profile.t?.Gems);
        Show(keys, State.progression.t.Keys);
    }

    static void Show(Counter counter, int? amount)
    {
        if (amount is { } known && known != counter.Amount)
            counter.Amount = known;
    }
}
