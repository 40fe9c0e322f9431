/*
 * Checks the label, the ratings and the member lookups that Match derives from a match. The
 * matches are built by hand, so no game has to be started.
 */
using Quorvale.Api.Model;

namespace Tests;

public class MatchRuleTests
{
    /// <summary>
    /// A size of 5 stands for 2v2 and 3 for 1v1. Any other, such as 4, leaves the label with its
    /// trailing space. A casual match shows no size, and a null IsRanked is casual.
    /// </summary>
    [Theory]
    [InlineData(true, 5, "RANKED 2v2")]
    [InlineData(true, 3, "RANKED 1v1")]
    [InlineData(true, 4, "RANKED ")]
    [InlineData(false, 5, "CASUAL")]
    [InlineData(null, null, "CASUAL")]
    public void A_match_says_what_it_is(bool? isRanked, int? numLegends, string type)
    {
        var match = new Match
        {
            IsRanked = isRanked,
            IsMultiplayer = true,
            Level = new() { NumLegends = numLegends },
        };
        Assert.Equal(type, Match.GetMatchType(match));
    }

    [Fact]
    public void A_team_is_rated_by_its_mean_and_shown_by_its_first_member()
    {
        var match = new Match
        {
            TeamAUsers =
            [
                new()
                {
                    Username = "Ada",
                    TrueElo = 1400,
                    IsAi = false,
                },
                new() { HasMembership = true },
                new() { Username = "Bo", TrueElo = 1600 },
            ],
            TeamBUsers = [],
        };
        // (1400 + 1600) / 2: the member without a rating is left out and not counted as 0, which
        // would give 1000.
        Assert.Equal(1500, Match.GetTeamARating(match));
        // An empty team has no mean and gets 1500.
        Assert.Equal(1500, Match.GetTeamBRating(match));
        Assert.Equal("Ada |  | Bo", Match.GetTeamAUsers(match));
        Assert.Same(match.TeamAUsers[1], Match.GetTeamAHighestMembershipStatus(match));
        Assert.Null(Match.GetTeamBHighestMembershipStatus(match));

        // A null IsAi does not make the other two members count as other users; the explicit false
        // added to team B does.
        Assert.False(Match.IsOtherUsersInMatch(match));
        match.TeamBUsers.Add(new() { IsAi = false });
        Assert.True(Match.IsOtherUsersInMatch(match));
    }
}
