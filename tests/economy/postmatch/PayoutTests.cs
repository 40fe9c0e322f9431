/*
 * Plays matches on the server alone and compares what they pay in experience, coins and battle
 * points. Play signs up a new player for each match, so earlier matches cannot influence the pay,
 * and returns the three amounts in that order. The test collects them by outcome over all levels
 * and compares the extremes.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class PayoutTests : ServerTest
{
    static readonly string[] levels = ["goblinTutorial1", "firstRealGame", "practiceNormal", "level1"];

    // Lines that do not depend on how this match went.
    static readonly string[] extras = ["Level Up", "First Win Today", "Campaign Reward"];

    [Fact]
    public async Task Any_win_pays_more_than_any_loss_and_any_loss_more_than_resigning()
    {
        List<int[]> wins = [],
            losses = [],
            resignations = [];
        foreach (string level in levels)
        {
            wins.Add(await Play(level, winner: 0, towers: 0));
            // Two losses mark the range: a short one without towers and a longer one with six
            // towers and the dragon. A win without towers must beat even the better of them.
            losses.Add(await Play(level, winner: 1, towers: 0, minutes: 2));
            losses.Add(await Play(level, winner: 1, towers: 6));
            resignations.Add(await Play(level, winner: null, towers: 0));
        }
        // Resigning after two minutes pays nothing at all, whereas after six it pays a little or
        // nothing.
        int[] atOnce = await Play("level1", winner: null, towers: 0, minutes: 2);
        Assert.Equal([0, 0, 0], atOnce);
        for (int kind = 0; kind < 3; kind++)
        {
            // Smallest against largest across the levels, so a win on the poorest level must beat
            // a loss on the richest.
            Assert.True(wins.Min(pay => pay[kind]) > losses.Max(pay => pay[kind]), $"win against loss, kind {kind}");
            Assert.True(losses.Min(pay => pay[kind]) > resignations.Max(pay => pay[kind]), $"loss against resigning, kind {kind}");
        }
    }

    // Experience, coins and battle points of a new player, who resigns where there is no winner.
    async Task<int[]> Play(string level, int? winner, int towers, int minutes = 6)
    {
        var player = await SignUp();
        var match = await player.Post<Match>("/match/level/" + level);
        Clock.Turn(minutes * 60);
        if (winner == null)
            await player.Post<Match>($"/match/{match.Key}/resign");
        else
            Server.World.Change(() =>
                Server.World.Matches.End(
                    match.Key!,
                    new()
                    {
                        Winner = winner,
                        Reason = "core",
                        Towers = [towers, 0],
                        Dragon = towers > 0 ? 0 : null,
                    }
                )
            );
        var paid = await player.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
        var lines = paid.Rewards!.FindAll(line => !extras.Contains(line.ReasonTitle));
        // Battle points come from the season's totals and not from the lines, so leaving out the
        // extras does not affect them.
        return
        [
            lines.Sum(line => line.Exp ?? 0),
            lines.Sum(line => line.Coins ?? 0),
            (paid.CurrentSeasonExperience - paid.PreviousSeasonExperience)!.Value,
        ];
    }
}
