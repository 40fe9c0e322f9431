using Quorvale.Api.Model;

namespace Quorvale.Server;

static class LegendTotals
{
    // The statistics of a legend that has not played yet.
    public static LegendStatistics Empty(string? legendKey) =>
        new()
        {
            LegendKey = legendKey,
            GamesWon = 0,
            GamesLost = 0,
            Kills = 0,
            Deaths = 0,
            Assists = 0,
            Stats = [],
        };

    // A made-up past for a simulated player's legend: as many losses as wins, and the same figures at every start.
    public static LegendStatistics Invented(string legendKey, int wins)
    {
        var dice = new Random(wins + legendKey.Sum(letter => letter));
        int mostKills = dice.Next(4, 14),
            mostDeaths = dice.Next(5, 11),
            mostAssists = dice.Next(6, 16);
        var total = Empty(legendKey);
        for (int game = 0; game < 2 * wins; game++)
        {
            var match = new LegendStatistics
            {
                Kills = dice.Next(mostKills + 1),
                Deaths = dice.Next(mostDeaths + 1),
                Assists = dice.Next(mostAssists + 1),
                TowerKills = dice.Next(3),
                GoldEarned = dice.Next(5000, 11000),
            };
            total.Add(match, hasWon: game < wins);
        }
        return total;
    }

    // Adds one match to a legend's lifetime statistics. `match` is null if the battle reported nothing for the legend.
    public static void Add(this LegendStatistics total, LegendStatistics? match, bool hasWon)
    {
        total.GamesWon = total.GamesWon.GetValueOrDefault() + (hasWon ? 1 : 0);
        total.GamesLost = total.GamesLost.GetValueOrDefault() + (hasWon ? 0 : 1);
        total.Kills = Sum(total.Kills, match?.Kills);
        total.Deaths = Sum(total.Deaths, match?.Deaths);
        total.Assists = Sum(total.Assists, match?.Assists);
        total.MinionKills = Sum(total.MinionKills, match?.MinionKills);
        total.TowerKills = Sum(total.TowerKills, match?.TowerKills);
        total.DamageDelt = Sum(total.DamageDelt, match?.DamageDelt);
        total.DamageTaken = Sum(total.DamageTaken, match?.DamageTaken);
        total.GoldEarned = Sum(total.GoldEarned, match?.GoldEarned);
        total.GoldSpentOn = Sum(total.GoldSpentOn, match?.GoldSpentOn);
        total.Stats ??= [];
        foreach (var figure in match == null ? [] : FiguresOf(match))
        {
            if (total.Stats.Find(known => known.Name == figure.Name) is not { } known)
                total.Stats.Add(
                    known = new()
                    {
                        Name = figure.Name,
                        Value = 0,
                        NumEntries = 0,
                    }
                );
            known.Value += figure.Value;
            known.NumEntries++;
        }

        static int Sum(int? before, int? now) => before.GetValueOrDefault() + now.GetValueOrDefault();
    }

    // What the client shows as averages per game, by the names under which it looks for them.
    static (string Name, int Value)[] FiguresOf(LegendStatistics match) =>
        [
            ("kills", match.Kills ?? 0),
            ("deaths", match.Deaths ?? 0),
            ("assists", match.Assists ?? 0),
            ("towerKills", match.TowerKills ?? 0),
            ("goldEarned", match.GoldEarned ?? 0),
        ];
}
