/*
 * Checks which campaign levels are open and how difficulty changes a level's reward.
 * Level.IsUnlocked takes just a level and finds the rest in State, so the campaign and its
 * progress are set there before it is asked. The reward depends on the level's own values.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class LevelRuleTests : GameTest
{
    static readonly List<Level> levels = [.. new[] { "one", "two", "three" }.Select(id => new Level { VersionedLevelId = id })];

    public LevelRuleTests() => FreshGame.Start();

    [Theory]
    [InlineData(null, "")]
    [InlineData("", "one")]
    [InlineData("one", "one two")]
    [InlineData("two", "one")]
    [InlineData("one two three", "one two three")]
    public void A_level_opens_when_all_before_it_are_finished(string? finished, string open)
    {
        State.campaignData.Set(new() { [State.PRIMARY_CAMPAIGN] = new() { Levels = levels } });
        // Null leaves the progress unset, and then not even the first level is open. An empty
        // string sets a progress in which nothing is completed, which opens "one".
        if (finished != null)
            State.campaignProgress.Set(new() { Levels = [.. levels.Select(level => Progress(level, finished))] });

        Assert.Equal(open, string.Join(" ", levels.Where(Level.IsUnlocked).Select(level => level.VersionedLevelId)));
        // A level outside the campaign stays locked, whatever has been finished.
        Assert.False(Level.IsUnlocked(new() { VersionedLevelId = "elsewhere" }));
    }

    /// <summary>
    /// An unfinished level gets null and not false, so null has to count as not completed.
    /// </summary>
    static LevelProgress Progress(Level level, string finished) =>
        new() { LevelId = level.VersionedLevelId, IsCompleted = finished.Split(' ').Contains(level.VersionedLevelId) ? true : null };

    /// <summary>
    /// 100 × 1.5 gives 150. Hard multiplies once more by 1.25, and 187.5 is cut to 187. The name is
    /// compared with its case, so "Hard" pays the normal reward.
    /// </summary>
    [Theory]
    [InlineData("normal", 150)]
    [InlineData("hard", 187)]
    [InlineData("Hard", 150)]
    public void Difficulty_raises_the_reward(string difficulty, int coins)
    {
        var level = new Level
        {
            CoinReward = 100,
            RewardModifier = 1.5,
            HardRewardModifier = 1.25,
        };
        Assert.Equal(coins, level.GetCoinReward(difficulty));
        Assert.Equal(0, level.GetGemReward(difficulty));
    }
}
