/*
 * Holds the players as the table describes them and turns an entry into a live simulated Player.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed record PlayersTable(List<PlayerTable> Players);

// A player in the tables: a simulated one, or the template for new accounts.
sealed record PlayerTable(Profile Profile, List<Champion> Legends, Loadout Loadout, Progression? Progression = null, bool IsAwake = false)
{
    /// <summary>
    /// Missing wins count as 0. The player gets this record's own profile, legends and loadout, so
    /// later changes to it show here too.
    /// </summary>
    public Player Simulated()
    {
        foreach (var legend in Legends)
        {
            legend.Statistics = LegendTotals.Invented(legend.Key!, Profile.Wins ?? 0);
            legend.Rate();
        }
        return new()
        {
            Profile = Profile,
            Legends = Legends,
            Loadouts = [Loadout],
            CurrentLoadout = Loadout.Key!,
            IsSimulated = true,
            IsAwake = IsAwake,
        };
    }
}
