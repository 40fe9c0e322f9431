// What the season's displays read from the server's records.
static class SeasonRecords
{
    public static bool HaveArrived => State.season.HasState() && State.seasonProgress.HasState();

    public static SeasonProgress Progress => State.seasonProgress.t;

    // One entry for each level, from level 1.
    public static List<SeasonReward> Levels => State.season.t.SeasonRewards ?? [];

    public static int CurrentLevel => Progress.CurrentLevel ?? 0;

    public static bool IsMember => State.profile.t?.HasMembership == true;

    // The battle points gained within the current level, and those that the whole level takes.
    public static int Gained => (Progress.CurrentExperience ?? 0) - (Progress.ExperienceForPreviousLevel ?? 0);

    public static int Needed => (Progress.ExperienceForNextLevel ?? 0) - (Progress.ExperienceForPreviousLevel ?? 0);

    public static float Share => Needed > 0 ? Gained / (float)Needed : 1;

    /// <summary>The battle points that the player still needs for the next level, as rich text.</summary>
    public static string Missing =>
        $"<color='#00ABE6'>{Amounts.Grouped(Math.Max(0, Needed - Gained))} {Localization.Localize("BP")}</color> "
        + Localization.Localize("until next level");

    public static int DaysRemaining =>
        TimeHelpers.Read(State.season.t.EndDate) is { } end
            ? (int)Math.Round(Math.Max(0, (end - Time.Utc).TotalDays), MidpointRounding.AwayFromZero)
            : 0;

    public static bool IsClaimed(LootBoxReward reward) => Progress.ClaimedKeys?.Contains(reward.Key!) == true;
}
