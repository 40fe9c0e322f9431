// Shows the player's season progress and the number of unclaimed rewards.
sealed class BattleSeasonTownBar : SingleComponent<BattleSeasonTownBar>
{
    public enum SeasonState
    {
        NoInfo,
        InfoGathered,
    }

    public required ProgressBar bar;
    public required Label exp,
        nextLevel,
        rewardsWaiting;

    // The badge and the highlight, both shown while there are unclaimed rewards.
    public SceneObject? notifications;
    public required SceneObject goldenBar;

    SeasonState seasonState;

    // That of the progress shown last. Each season has its own.
    string? progressKey;

    public void Init() => Register();

    protected override void FirstStep()
    {
        goldenBar.Active = false;
        // After a match, a claim or a purchase these may arrive later than the season.
        this.WatchAlways(ReloadSeason, State.seasonProgress, State.profile);
        Setup();
    }

    // Call after a purchase or a claim has changed the season's records.
    public void ReloadSeason() => seasonState = SeasonState.NoInfo;

    protected override void Step()
    {
        if (seasonState == SeasonState.NoInfo)
            Setup();
    }

    void Setup()
    {
        if (!SeasonRecords.HaveArrived)
            return;
        var progress = SeasonRecords.Progress;
        bool isNextSeason = progressKey != null && progressKey != progress.Key;
        progressKey = progress.Key;
        if (isNextSeason)
        {
            FetchWhatItBrings();
            return;
        }
        Log.Debug(
            $"Season experience: {progress.ExperienceForPreviousLevel} {progress.ExperienceForNextLevel} {progress.CurrentExperience}"
        );
        bar.Share = SeasonRecords.Share;
        nextLevel.Text = $"{SeasonRecords.CurrentLevel + 1}";
        exp.Text = $"{SeasonRecords.Gained}/{SeasonRecords.Needed}";
        SetUnclaimedNotification();
        seasonState = SeasonState.InfoGathered;
    }

    // With the next season comes what was left to claim in the last one.
    static void FetchWhatItBrings()
    {
        InAppPurchaseManager.RefreshSeasonData();
        State.lootBoxes.Update(true);
        State.champions.Update(true);
    }

    void SetUnclaimedNotification()
    {
        if (notifications == null)
            return;
        int count = UnclaimedRewards();
        rewardsWaiting.Text = $"{count}";
        notifications.Active = goldenBar.Active = count > 0;
    }

    public static int UnclaimedRewards() =>
        SeasonProgress.GetUnclaimedRewards(SeasonRecords.Progress, SeasonRecords.Levels, SeasonRecords.IsMember).Count();
}
