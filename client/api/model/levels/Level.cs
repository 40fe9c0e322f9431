namespace Quorvale.Api.Model;

// One version of a level. `VersionedLevelId` is what all its versions share and what the game goes by.
public class Level : ApiRecord
{
    public string? Title { get; set; }
    public string? Description { get; set; }

    public double? TowerScalingFactor { get; set; }
    public double? MinionScalingFactor { get; set; }
    public double? LegendHealthScalingFactor { get; set; }
    public double? LegendDamageScalingFactor { get; set; }

    public bool? IsSingleLane { get; set; }

    // On each side.
    public int? NumLegends { get; set; }

    public bool? IsSandbox { get; set; }
    public string? Key { get; set; }
    public string? User { get; set; }

    // On both rewards; the difficulties have their own factors on top.
    public double? RewardModifier { get; set; }

    public string? VersionedLevelId { get; set; }

    public double? RandomOpponentScalingFactor { get; set; }
    public bool? IsRandomlyGeneratedOpponent { get; set; }

    public double? NormalScalingFactor { get; set; }
    public double? HardScalingFactor { get; set; }
    public double? InsaneScalingFactor { get; set; }

    public double? NormalRewardModifier { get; set; }
    public double? HardRewardModifier { get; set; }
    public double? InsaneRewardModifier { get; set; }

    public double? DeathTimerScalingFactor { get; set; }
    public double? DragonScalingFactor { get; set; }
    public double? CrabScalingFactor { get; set; }
    public double? SuperMinionScalingFactor { get; set; }

    public double? GemReward { get; set; }
    public double? CoinReward { get; set; }

    public static Level? GetLevel(string levelName) => State.levels.t.Values.FirstOrDefault(level => level.VersionedLevelId == levelName);

    public static bool IsFinished(string? levelName) =>
        State.campaignProgress.t.Levels?.Exists(level => level.LevelId == levelName && level.IsCompleted == true) == true;

    // Open are the finished levels at the start of the primary campaign and the one after them.
    public static bool IsUnlocked(Level level)
    {
        if (!State.campaignProgress.HasState() || !State.campaignData.t.TryGetValue(State.PRIMARY_CAMPAIGN, out var campaign))
            return false;
        string? id = level.VersionedLevelId;
        var reached = campaign.Levels?.Find(other => other.VersionedLevelId == id || !IsFinished(other.VersionedLevelId));
        return reached != null && reached.VersionedLevelId == id;
    }
}
