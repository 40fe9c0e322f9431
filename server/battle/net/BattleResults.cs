using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

static class BattleResults
{
    public static BattleResult Of(Battle battle)
    {
        int[] dragons = [.. battle.Sides.Select(side => side.DragonsBeaten)];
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

    static LegendStatistics Of(Legend legend) =>
        new()
        {
            LegendKey = legend.Key,
            Kills = legend.Deeds.Kills,
            Deaths = legend.Deeds.Deaths,
            Assists = legend.Deeds.Assists,
            MinionKills = legend.Deeds.CreepKills,
            TowerKills = legend.Deeds.TowerKills,
            DamageDelt = (int)legend.Deeds.DamageDealt,
            DamageTaken = (int)legend.Deeds.DamageTaken,
            GoldEarned = (int)legend.Deeds.GoldEarned,
            GoldSpentOn = (int)legend.Deeds.GoldSpent,
        };
}
