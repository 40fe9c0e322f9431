namespace Quorvale.Api.Model;

// One version of a level. All versions share the `VersionedLevelId`, by which the game identifies the level.
public class Level : ApiRecord
{
    public string? Title { get; set; }
    public string? Description { get; set; }

    public double? TowerScalingFactor { get; set; }
    public double? MinionScalingFactor { get; set; }
    public double? LegendHealthScalingFactor { get; set; }
    public double? LegendDamageScalingFactor { get; set; }

    public bool? IsSingleLane { get; set; }

    // Per team.
    public int? NumLegends { get; set; }

    public bool? IsSandbox { get; set; }
    public string? Key { get; set; }
    public string? User { get; set; }

    // Multiplies coins and gems; the difficulty's modifier applies on top.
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

    // The finished levels at the start of the primary campaign are unlocked, and so is the first unfinished one.
    public static bool IsUnlocked(Level level)
    {
        if (!State.campaignProgress.HasState() || !State.campaignData.t.TryGetValue(State.PRIMARY_CAMPAIGN, out var campaign))
            return false;
        string? id = level.VersionedLevelId;
        var reached = campaign.Levels?.Find(other => other.VersionedLevelId == id || !IsFinished(other.VersionedLevelId));
        return reached != null && reached.VersionedLevelId == id;
    }
}
