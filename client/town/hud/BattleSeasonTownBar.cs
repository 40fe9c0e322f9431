using Quorvale;

// How far the player is in the season, and how many of its rewards wait to be claimed.
sealed class BattleSeasonTownBar : Component
{
    public enum SeasonState
    {
        NoInfo,
        InfoGathered,
    }

    public static BattleSeasonTownBar? instance;

    public required ProgressBar bar;
    public required Label exp,
        nextLevel;
    public required Badge notifications;

    // Lit while something waits.
    public required SceneObject goldenBar;

    SeasonState seasonState;

    protected override void Created()
    {
        instance = this;
        goldenBar.Active = false;
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    // After a purchase or a claim has changed the season's records.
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

    // Of the levels that the player has reached.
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
