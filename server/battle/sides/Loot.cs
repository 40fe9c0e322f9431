using System.Numerics;

namespace Quorvale.Battlefield;

// The gold that lies on the ground for human players. They pick it up with a click; what they leave comes to them a little later.
sealed class Loot(Battle battle)
{
    // Clients show a coin for this long.
    const float LiesFor = 20;

    readonly Dictionary<int, Coin> coins = [];

    // `finder` is the legend that has earned it; null if the whole side has.
    public Coin Drop(float gold, Vector2 place, Commander owner, Legend? finder = null)
    {
        var coin = new Coin(battle.NewVisualId(), gold, place, owner, finder, battle.Time + LiesFor);
        coins.Add(coin.Id, coin);
        battle.Listener?.OnGoldDropped(coin);
        battle.After(LiesFor, () => Collect(owner, coin.Id));
        return coin;
    }

    public IEnumerable<Coin> Of(Commander? owner) => coins.Values.Where(coin => coin.Owner == owner);

    public bool Holds(Coin coin) => coins.ContainsKey(coin.Id);

    public void Collect(Commander by, int id)
    {
        if (!coins.TryGetValue(id, out var coin) || coin.Owner != by)
            return;
        coins.Remove(id);
        by.Earn(coin.Gold);
        if (coin.Finder != null)
            coin.Finder.Tally.GoldEarned += coin.Gold;
    }
}
