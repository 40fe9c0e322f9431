// Claiming, and the sequence in which the claimed rewards are handed over one after another.
sealed partial class SeasonMenu
{
    // Before and after a reward is given. After the first ones it becomes ever shorter, and it is the shortest at once for a player who
    // presses anywhere.
    const float SecondsToLook = 0.55f,
        ShortestLook = 0.01f,
        ReturnSeconds = 1.5f;

    const int UnhurriedRewards = 4;

    readonly List<Sequence> claimSequences = [];

    // The keys of rewards that the server has paid out and whose turn has not come yet.
    readonly HashSet<string> awaitedKeys = [];

    // In real time.
    float lastPress;

    bool IsPlayingClaim => claimSequences.Exists(sequence => sequence.IsRunning);

    /// <summary>Whether the reward is claimed, but its card is still to receive it.</summary>
    public bool IsAwaited(string? rewardKey) => rewardKey != null && awaitedKeys.Contains(rewardKey);

    public void ClaimAllRewards()
    {
        ShowClaimButton(false);
        BeginClaim();
        SeasonApi.ClaimAllRewards(PlayClaim, ClaimFailed);
    }

    public void ClaimSingleReward(string rewardKey)
    {
        BeginClaim();
        SeasonApi.ClaimSingleReward(rewardKey, PlayClaim, ClaimFailed);
    }

    void BeginClaim()
    {
        Cancel(DelayedSetFocusCardAfterLayout);
        Cancel(OnOpenLeaveFocusOfCurrent);
        focusCard = cards.ElementAtOrDefault(SeasonRecords.Progress.LvlClaimedTill ?? 0) ?? focusCard;
        Tracker.Track(Event.season_claim);
    }

    void ClaimFailed(int status, string? message)
    {
        Log.Error(message ?? $"The claim failed with status {status}");
        focusCard = null;
        OfferClaim();
        PlayClaim(null); // perhaps only the answer was lost, and the rewards are in the purse
    }

    void PlayClaim(ClaimedSeasonRewards? claimed)
    {
        var rewards = claimed?.Rewards ?? [];
        if (rewards.Count == 0)
            InAppPurchaseManager.RefreshSeasonData(); // claimed before, by a request whose answer was lost
        else if (IsRunning)
            GiveInTurn(rewards);
        State.seasonProgress.Update(true);
        State.profile.Update(true);
        State.champions.Update(true);
        State.lootBoxes.Update(true);
    }

    void GiveInTurn(List<LootBoxReward> rewards)
    {
        claimSequences.RemoveAll(sequence => !sequence.IsRunning);
        // the cards are looked up now, as the track may be fetched anew meanwhile
        var gifts = rewards
            .Where(reward => rewardCardMap.ContainsKey(reward.Key ?? ""))
            .Select(reward => (Reward: reward, Card: rewardCardMap[reward.Key!]))
            .ToList();
        awaitedKeys.UnionWith(gifts.Select(gift => gift.Reward.Key!));
        claimSequences.Add(Run(Give(gifts)));
    }

    IEnumerable<Wait> Give(List<(LootBoxReward Reward, SeasonRewardCard Card)> gifts)
    {
        float start = Time.Real + DoubleClick.Seconds;
        // The server's balances hold all rewards already, while the purses get them one by one.
        using (CurrencyQueueController.PauseTotals())
        {
            foreach (var (i, (reward, card)) in gifts.Index())
            {
                float look = lastPress > start ? ShortestLook : SecondsToLook * MathF.Pow(MathF.Min(1, UnhurriedRewards / (i + 1f)), 2);
                yield return Wait.RealSeconds(look);
                focusCard = card.parent;
                Fly(CurrencyQueueController.coinsCurrencyQueue, reward.Coins, look, card);
                Fly(CurrencyQueueController.gemsCurrencyQueue, reward.Gems, look, card);
                Fly(CurrencyQueueController.lootBoxCurrencyQueue, reward.Lootboxes, look, card);
                yield return Wait.RealSeconds(look);
                awaitedKeys.Remove(reward.Key!);
                card.ReceiveReward(reward);
                if (look == SecondsToLook || i == gifts.Count - 1) // the track is not built anew many times a second
                    InAppPurchaseManager.RefreshSeasonData();
            }
            yield return Wait.RealSeconds(SecondsToLook);
        }
        focusCard = CurrentCard;
        yield return Wait.RealSeconds(ReturnSeconds);
        focusCard = null;
    }

    static void Fly(CurrencyQueueController.CurrencyQueue currency, int? amount, float delay, SeasonRewardCard card) =>
        currency.QueueAmountToGive(amount ?? 0, addToTotal: true, delay, addAfterAllOthers: false, card.Owner, hasAnimation: true);

    // A player who leaves in the middle gets the rest at once: the purses go to the server's balances.
    protected override void Deactivated()
    {
        foreach (var sequence in claimSequences)
            sequence.Stop();
        claimSequences.Clear();
        awaitedKeys.Clear();
    }
}
