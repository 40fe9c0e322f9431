// Gold on the ground. A click on it collects it.
public sealed class CollectGold : Component
{
    const float LifeTime = 20;
    const int GoldForCoin = 10;

    int gold,
        id;

    /// <summary>
    /// Call this before `CollectSoul`, which needs both values; the lifetime also starts here.
    /// </summary>
    public void Load(int gold, int id)
    {
        this.gold = gold;
        this.id = id;
        Owner.Destroy(LifeTime);
    }

    public void CollectSoul()
    {
        Log.Debug("Collect gold");
        // Rounds up: 25 gold makes 3 coins, 0 gold none.
        for (int coins = 0; coins * GoldForCoin < gold; coins++)
            if (EffectsManager.GetGeneralEffect("CollectGoldEffect") is { } coin)
                coin.Position = new(Owner.X, Owner.Y, coin.Position.Z);
        // Only the id is sent, not the amount.
        SFSManager.Send("collectGold", new Fields(1).Put("id", id));
        Owner.DestroyNow();
    }
}
