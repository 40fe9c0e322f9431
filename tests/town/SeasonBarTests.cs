/*
 * Counts the season rewards that wait to be claimed, from records set directly in State and
 * without a town on screen.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class SeasonBarTests : GameTest
{
    public SeasonBarTests() => FreshGame.Start();

    /// <summary>
    /// Level 2, for example, holds "all2" for everybody and "members2" for members.
    /// </summary>
    static SeasonReward Level(int number) =>
        new() { Rewards = [new() { Key = $"all{number}" }, new() { Key = $"members{number}", IsOnlyForMembers = true }] };

    /// <summary>
    /// A member at level 3 has earned 6 rewards, and 4 are left after two claims. Level 9 still
    /// gives a non-member 4, as there are just four levels.
    /// </summary>
    [Theory]
    [InlineData(0, false, "", 0)]
    [InlineData(3, true, "", 6)]
    [InlineData(3, false, "", 3)]
    [InlineData(3, true, "all1 members2", 4)]
    [InlineData(9, false, "", 4)]
    public void Rewards_count_as_unclaimed_when_they_are_earned_and_not_yet_taken(int level, bool isMember, string claimed, int waiting)
    {
        State.profile.Set(new() { HasMembership = isMember });
        State.season.Set(new() { SeasonRewards = [Level(1), Level(2), Level(3), Level(4)] });
        // An empty text splits into one empty key, which matches no reward.
        State.seasonProgress.Set(new() { CurrentLevel = level, ClaimedKeys = [.. claimed.Split(' ')] });
        Assert.Equal(waiting, BattleSeasonTownBar.UnclaimedRewards());
    }
}
