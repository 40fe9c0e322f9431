/*
 * Makes up a result from the match's length and the given dice. Legends creates a row for each
 * legend, with kills, deaths, assists and towers at zero; Of then picks a winner and spreads those
 * over the same rows. Chance comes only from the dice, so equally seeded dice repeat a result as
 * long as the draws keep their order.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// The result of a match between simulated players that no battle has decided.
static class InventedResult
{
    /// <summary>
    /// Ten minutes, two legends a side and a draw of 5 give 10 * 2 * 5 / 10 = 10 kills for both
    /// sides together.
    /// </summary>
    public static BattleResult Of(Match match, double minutes, Random dice)
    {
        int winner = dice.Next(2);
        LegendStatistics[][] sides = [Legends(match, 0, minutes, dice), Legends(match, 1, minutes, dice)];
        // a kill of one side is a death on the other
        for (int kill = (int)(minutes * sides[0].Length * dice.Next(3, 7) / 10); kill > 0; kill--)
        {
            // The winner gets about six kills in ten, so the loser may still have more.
            int side = dice.Next(10) < 6 ? winner : 1 - winner;
            var killer = sides[side][dice.Next(sides[side].Length)];
            killer.Kills++;
            sides[1 - side][dice.Next(sides[1 - side].Length)].Deaths++;
            foreach (var mate in sides[side])
                mate.Assists += mate != killer && dice.Next(10) < 4 ? 1 : 0;
        }
        for (int tower = dice.Next(3, 6); tower > 0; tower--)
            sides[winner][dice.Next(sides[winner].Length)].TowerKills++;
        return new()
        {
            Winner = winner,
            Reason = "core destroyed",
            Legends = [.. sides[0], .. sides[1]],
        };
    }

    /// <summary>
    /// Must be an array: a lazy query would create new rows at each pass and lose the kills.
    /// </summary>
    static LegendStatistics[] Legends(Match match, int side, double minutes, Random dice) =>
        [
            .. Lanes
                .Played(match.Level!.NumLegends!.Value)
                .Select(lane => new LegendStatistics
                {
                    LegendKey = match.Loadout(side).At(lane),
                    Kills = 0,
                    Deaths = 0,
                    Assists = 0,
                    MinionKills = (int)(minutes * dice.Next(2, 7)),
                    TowerKills = 0,
                    DamageDelt = (int)(minutes * dice.Next(500, 1500)),
                    DamageTaken = (int)(minutes * dice.Next(500, 1500)),
                    GoldEarned = (int)(minutes * dice.Next(350, 600)),
                }),
        ];
}
