/*
 * Sums up a finished battle as the record that is stored for its match. MatchRoom asks for it on
 * the room's thread and stores it before the players hear of the end.
 */
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

static class BattleResults
{
    public static BattleResult Of(Battle battle)
    {
        int[] dragons = [.. battle.Sides.Select(side => side.DragonsBeaten)];
        // Towers are credited crosswise: if side 0 lost 2 and side 1 lost 5, the result is [5, 2].
        // Equal dragon counts, even 0 to 0, give null. An abandoned match leaves both cores
        // standing and so counts as "resigned".
        return new()
        {
            Winner = battle.Winner,
            Reason = battle.Sides.All(side => side.Core.IsAlive) ? "resigned" : "core destroyed",
            Towers = [battle.Sides[1].TowersLost, battle.Sides[0].TowersLost],
            Dragon =
                dragons[0] == dragons[1] ? null
                : dragons[0] > dragons[1] ? 0
                : 1,
            Legends = [.. battle.Sides.SelectMany(side => side.Legends).Select(Of)],
        };
    }

    /// <summary>
    /// The casts cut off fractions: 99.9 becomes 99.
    /// </summary>
    static LegendStatistics Of(Legend legend) =>
        new()
        {
            LegendKey = legend.Key,
            Kills = legend.Tally.Kills,
            Deaths = legend.Tally.Deaths,
            Assists = legend.Tally.Assists,
            MinionKills = legend.Tally.CreepKills,
            TowerKills = legend.Tally.TowerKills,
            DamageDelt = (int)legend.Tally.DamageDealt,
            DamageTaken = (int)legend.Tally.DamageTaken,
            GoldEarned = (int)legend.Tally.GoldEarned,
            GoldSpentOn = (int)legend.Tally.GoldSpent,
        };
}
