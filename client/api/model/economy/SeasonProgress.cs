namespace Quorvale.Api.Model;

// The player's progress in the season. Experience is counted from the season's start.
public class SeasonProgress : ApiRecord
{
    public string? SeasonKey { get; set; }
    public string? Key { get; set; }

    public int? CurrentExperience { get; set; }
    public int? ExperienceForNextLevel { get; set; }
    public int? ExperienceForPreviousLevel { get; set; }
    public int? CurrentLevel { get; set; }

    public int? LvlClaimedTill { get; set; }
    public int? BattlePassLvlClaimedTill { get; set; }
    public List<string>? ClaimedKeys { get; set; }

    // The rewards of the levels reached that the player can still claim. `levels` begins with level 1.
    public static IEnumerable<LootBoxReward> GetUnclaimedRewards(SeasonProgress progress, List<SeasonReward> levels, bool isMember) =>
        from level in levels.Take(progress.CurrentLevel ?? 0)
        from reward in level.Rewards ?? []
        where (isMember || reward.IsOnlyForMembers != true) && progress.ClaimedKeys?.Contains(reward.Key!) != true
        select reward;
}
