/*
 * Shows the player's old coins, gems and rating after a match and lets each reward raise them in
 * two stages. SetupPreMatchCurrencies sets the starting amounts; each Earned method then announces
 * a change and, after its delay, plays that counter's pop-up. During the pop-up the animation
 * fires the handler bound to the counter's currency, and the Start transition methods move the
 * announced sum into the counter's goal. SetPostMatchCurrencies finally puts coins and gems at the
 * given totals.
 */
using static EarnedCurrencyHandler;

// The player's coins, gems and rating, which grow with each reward.
sealed class PostMatchCurrencyDisplay : Component
{
    // Seconds between the steps of the reward sequence.
    public float additiveTime = 0.6f;

    readonly PostMatchCounter coins,
        gems,
        rank;

    PostMatchCurrencyDisplay()
    {
        coins = Counter("coin", speed: 4, "#,##0", CurrencyType.Coins);
        gems = Counter("gem", speed: 4, "#,##0", CurrencyType.Gems);
        rank = Counter("trophy", speed: 2, "0", CurrencyType.Rank);
        // TurnOffRankPoints looks this group up and relies on finding it, so it must stay on the
        // rating's counter.
        rank.Owner.Add(new Group());
    }

    PostMatchCounter Counter(string icon, float speed, string format, CurrencyType currency) =>
        PostMatchCounter
            .Create(icon, Place.Center(180, 44), speed, format, new EarnedCurrencyHandler(currency, this).EventFire)
            .Find<PostMatchCounter>()!;

    public static SceneObject Create(Place place)
    {
        var display = new PostMatchCurrencyDisplay();
        var counters = Stacks.Column("Currencies", place, Space.Medium, display.coins.Owner, display.gems.Owner, display.rank.Owner);
        counters.Add(display);
        return counters;
    }

    public void SetupPreMatchCurrencies(int coins, int gems, int rank)
    {
        this.coins.Setup(coins);
        this.gems.Setup(gems);
        this.rank.Setup(rank);
    }

    public void CoinsEarned(int added, float delay)
    {
        // The sum is booked and its text written at once; only the pop-up waits for the delay.
        coins.Announce(added);
        After(delay, PlayCoins);
    }

    public void GemsEarned(int added, float delay)
    {
        gems.Announce(added);
        After(delay, PlayGems);
    }

    public void RankEarned(int added, float delay)
    {
        Log.Info($"Earn rank: {added}");
        rank.Announce(added);
        // A change of -12 drops away in red, while zero counts as an increase and shows as +0.
        After(delay, added < 0 ? PlayRankDecrease : PlayRankIncrease);
    }

    void PlayCoins() => coins.PopUp(PostMatchCounter.Increase);

    void PlayGems() => gems.PopUp(PostMatchCounter.Increase);

    void PlayRankIncrease() => rank.PopUp(PostMatchCounter.Increase);

    void PlayRankDecrease() => rank.PopUp(PostMatchCounter.Decrease);

    public void StartCoinsGainTransition() => coins.TakeInAnnounced("AddCoins");

    public void StartGemsGainTransition() => gems.TakeInAnnounced("AddGems");

    public void StartRankedChangeTransition() => rank.TakeInAnnounced("ChangeRank");

    // The server's numbers hold, also for what no reward line explained.
    public void SetPostMatchCurrencies(int coins, int gems)
    {
        // EndAt also clears what was announced, so a transition that comes later adds nothing.
        this.coins.EndAt(coins);
        this.gems.EndAt(gems);
    }

    // Only ranked matches are about the rating.
    public void WasRankedGame(bool ranked)
    {
        if (!ranked)
            TurnOffRankPoints();
    }

    public void TurnOffRankPoints() => rank.Owner.Find<Group>()!.Alpha = 0;
}
