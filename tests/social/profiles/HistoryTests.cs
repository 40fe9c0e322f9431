/*
 * Opens the profile of a simulated player in a local game, then a match from its history, and
 * waits until the summary has its legend cards.
 */
namespace Tests;

public sealed class HistoryTests : LocalGame
{
    [Fact]
    public void Everybody_s_matches_can_be_looked_at_with_all_their_legends()
    {
        StartGame();
        WhileServerIsSilent(() => ProfileMenu.Show(Server.World.Players.All.First(player => player.IsSimulated).Profile));
        var matches = ProfileMenu.instance!.matchHistoryPanel.cards;
        Await(() => matches.Shown.Any());
        Host.Run(0.5f);
        WhileServerIsSilent(() => Host.Press(matches.Shown.First().Owner));
        var summary = MatchSummaryMenu.instance!;
        Await(() => summary.teams.IsActive && summary.teams.FindAllBelow<LegendMatchSummaryCard>().Count() is 6 or 10);
        // Exclusive or: neither two winners nor none will pass.
        Assert.True(summary.teamAPanel.winner.Active ^ summary.teamBPanel.winner.Active);
    }
}
