/*
 * Adds to levels what depends on a difficulty: whether the player has finished it, read from the
 * shared campaign progress, and its coins and gems. Missing progress counts as unfinished.
 */
namespace Quorvale.Api.Model;

// A difficulty is "normal", "hard" or "insane".
public static class LevelExtensions
{
    public static bool IsFinishedDifficulty(this Level level, string difficulty) =>
        State.campaignProgress.t.Levels?.Exists(progress =>
            progress.LevelId == level.VersionedLevelId && progress.DifficultiesCompleted?.Contains(difficulty) == true
        ) == true;

    public static int GetCoinReward(this Level level, string difficulty) => Reward(level, level.CoinReward, difficulty);

    public static int GetGemReward(this Level level, string difficulty) => Reward(level, level.GemReward, difficulty);

    /// <summary>
    /// Without a base reward the result is 0, while a missing modifier or an unknown difficulty
    /// leaves the amount unchanged.
    /// </summary>
    static int Reward(Level level, double? reward, string difficulty)
    {
        double? modifier = difficulty switch
        {
            "normal" => level.NormalRewardModifier,
            "hard" => level.HardRewardModifier,
            "insane" => level.InsaneRewardModifier,
            _ => 1,
        };
        // The cast drops the fraction only after all factors are applied: 100 × 1.5 × 1.25 = 187.5
        // pays 187.
        return (int)((reward ?? 0) * (level.RewardModifier ?? 1) * (modifier ?? 1));
    }
}
