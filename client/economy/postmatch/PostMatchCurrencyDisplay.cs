// The player's coins, gems and rating, which grow with each reward.
sealed class PostMatchCurrencyDisplay : Component
{
    // Seconds between the steps of the reward sequence.
    public float additiveTime = 0.6f;

    public required PostMatchCounter coins,
        gems,
        rank;

    public static SceneObject Create(Place place)
    {
        var coins = PostMatchCounter.Create("coin", Place.TopLeft(0, 0, 180, 44), "#,##0", "AddCoins", 4);
        var gems = PostMatchCounter.Create("gem", Place.TopLeft(0, 58, 180, 44), "#,##0", "AddGems", 4);
        var rank = PostMatchCounter.Create("trophy", Place.TopLeft(0, 116, 180, 44), "0", "ChangeRank", 2);
        rank.Add(new Group());
        return new("Currencies", place)
        {
            new PostMatchCurrencyDisplay
            {
                coins = coins.Find<PostMatchCounter>()!,
                gems = gems.Find<PostMatchCounter>()!,
                rank = rank.Find<PostMatchCounter>()!,
            },
            coins,
            gems,
            rank,
        };
    }

    public void SetupPreMatchCurrencies(int coins, int gems, int rank)
    {
        this.coins.Setup(coins);
        this.gems.Setup(gems);
        this.rank.Setup(rank);
    }

    public void CoinsEarned(int added, float delay) => coins.Earned(added, delay);

    public void GemsEarned(int added, float delay) => gems.Earned(added, delay);

    public void RankEarned(int added, float delay)
    {
        Log.Info($"Earn rank: {added}");
        rank.Earned(added, delay);
    }

    // The server's numbers hold, also for what no reward line explained.
    public void SetPostMatchCurrencies(int coins, int gems)
    {
        this.coins.EndAt(coins);
        this.gems.EndAt(gems);
    }

    // Only ranked matches are about the rating.
    public void WasRankedGame(bool ranked) => rank.Owner.Find<Group>()!.Alpha = ranked ? 1 : 0;
}
