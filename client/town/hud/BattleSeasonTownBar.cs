using Quorvale;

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
        nextLevel;
    public required Badge notifications;

    // Shown while there are unclaimed rewards.
    public required SceneObject goldenBar;

    SeasonState seasonState;

    protected override void Created()
    {
        Register();
        goldenBar.Active = false;
    }

    // Call after a purchase or a claim has changed the season's records.
    public void ReloadSeason() => seasonState = SeasonState.NoInfo;

    protected override void Step()
    {
        if (seasonState == SeasonState.NoInfo && State.season.HasState() && State.seasonProgress.HasState())
            Setup();
    }

    void Setup()
    {
        var progress = State.seasonProgress.t;
        int start = progress.ExperienceForPreviousLevel ?? 0,
            gained = (progress.CurrentExperience ?? 0) - start,
            needed = (progress.ExperienceForNextLevel ?? 0) - start;
        bar.Share = needed > 0 ? gained / (float)needed : 1;
        exp.Text = $"{gained}/{needed}";
        nextLevel.Text = $"{(progress.CurrentLevel ?? 0) + 1}";
        notifications.Count = UnclaimedRewards();
        goldenBar.Active = notifications.Count > 0;
        seasonState = SeasonState.InfoGathered;
    }

    // Counts only the levels that the player has reached.
    public static int UnclaimedRewards()
    {
        var claimed = State.seasonProgress.t.ClaimedKeys ?? [];
        bool isMember = State.profile.t?.HasMembership == true;
        return (State.season.t.SeasonRewards ?? [])
            .Take(State.seasonProgress.t.CurrentLevel ?? 0)
            .SelectMany(level => level.Rewards ?? [])
            .Count(reward => (isMember || reward.IsOnlyForMembers != true) && !claimed.Contains(reward.Key!));
    }
}
