// Claiming, and the sequence in which the claimed rewards are handed over one after another.
sealed partial class SeasonMenu
{
    const float SecondsEach = 1.1f,
        SecondsToLook = 0.55f, // before and after a reward is given
        ReturnSeconds = 1.5f;

    readonly List<Sequence> claimSequences = [];

    // The keys of rewards that the server has paid out and whose turn has not come yet.
    readonly HashSet<string> awaitedKeys = [];

    bool IsPlayingClaim => claimSequences.Exists(sequence => sequence.IsRunning);

    /// <summary>Whether the reward is claimed, but its card is still to receive it.</summary>
    public bool IsAwaited(string? rewardKey) => rewardKey != null && awaitedKeys.Contains(rewardKey);

    public void ClaimAllRewards()
    {
        claimButton.Owner.Active = false;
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
    }

    void PlayClaim(ClaimedSeasonRewards? claimed)
    {
        if (IsRunning)
            GiveInTurn(claimed?.Rewards ?? []);
        State.seasonProgress.Update(true);
        State.profile.Update(true);
        State.champions.Update(true);
        State.lootBoxes.Update(true);
    }

    void GiveInTurn(List<LootBoxReward> rewards)
    {
        claimSequences.RemoveAll(sequence => !sequence.IsRunning);
        foreach (var (index, reward) in rewards.Index())
            claimSequences.Add(Run(Give(reward, FocusDelay(index + 1))));
        claimSequences.Add(Run(ReturnToCurrentLevel(FocusDelay(rewards.Count + 1))));

        static float FocusDelay(int turn) => SecondsEach * turn - SecondsToLook;
    }

    IEnumerable<Wait> Give(LootBoxReward reward, float focusDelay)
    {
        // The server's balances hold all rewards already, while the purses get them one by one.
        using (CurrencyQueueController.PauseTotals())
        {
            if (reward.Key == null || !rewardCardMap.TryGetValue(reward.Key, out var card))
                yield break;
            awaitedKeys.Add(reward.Key);
            yield return Wait.RealSeconds(focusDelay);
            focusCard = card.parent;
            Fly(CurrencyQueueController.coinsCurrencyQueue, reward.Coins, card);
            Fly(CurrencyQueueController.gemsCurrencyQueue, reward.Gems, card);
            Fly(CurrencyQueueController.lootBoxCurrencyQueue, reward.Lootboxes, card);
            yield return Wait.RealSeconds(SecondsToLook);
            awaitedKeys.Remove(reward.Key);
            card.ReceiveReward(reward);
            InAppPurchaseManager.RefreshSeasonData();
            yield return Wait.RealSeconds(SecondsToLook);
        }
    }

    static void Fly(CurrencyQueueController.CurrencyQueue currency, int? amount, SeasonRewardCard card) =>
        currency.QueueAmountToGive(amount ?? 0, addToTotal: true, SecondsToLook, addAfterAllOthers: false, card.Owner, hasAnimation: true);

    IEnumerable<Wait> ReturnToCurrentLevel(float delay)
    {
        yield return Wait.RealSeconds(delay);
        focusCard = CurrentCard;
        yield return Wait.RealSeconds(ReturnSeconds);
        focusCard = null;
    }

    // A player who leaves in the middle gets the rest at once: the purses go to the server's balances.
    protected override void Deactivated()
    {
        foreach (var sequence in claimSequences)
            sequence.Stop();
        claimSequences.Clear();
        awaitedKeys.Clear();
    }
}
