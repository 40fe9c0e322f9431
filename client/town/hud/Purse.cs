/*
 * Copies coins, gems and keys from the player's state into three counters on every step, with 0
 * for what is not known yet.
 */
using Quorvale;

// Coins, gems and keys.
sealed class Purse : Component
{
    public required Counter coins,
        gems,
        keys;

    public static SceneObject Create()
    {
        var coins = Counter.Create("coin", Place.TopRight(340, 19, 150, 40), InAppPurchaseMenu.ShowOnCoins);
        var gems = Counter.Create("gem", Place.TopRight(198, 19, 122, 40), InAppPurchaseMenu.Show);
        var keys = Counter.Create("key", Place.TopRight(86, 19, 92, 40));
        var purse = new Purse
        {
            coins = coins.Find<Counter>()!,
            gems = gems.Find<Counter>()!,
            keys = keys.Find<Counter>()!,
        };
        purse.Show(); // what is known by now is not counted up
        return new("Purse", Place.Fill()) { purse, coins, gems, keys };
    }

    protected override void Step() => Show();

    void Show()
    {
        Show(coins, State.profile.t?.Coins ?? 0);
        Show(gems, State.profile.t?.Gems ?? 0);
        Show(keys, State.progression.t.Keys ?? 0);
    }

    static void Show(Counter counter, int amount)
    {
        // A counter without text is set even if the amount equals its current one; otherwise a
        // player with 0 gems would see a blank instead of a number.
        if (amount != counter.Amount || counter.number.Text == "")
            counter.Amount = amount;
    }
}
