/*
 * Addresses a match's two teams by side number, so that callers can treat both alike, and writes a
 * battle's outcome onto the match.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Team A is side 0, team B side 1.
static class MatchSides
{
    public static List<Profile> Users(this Match match, int side) => side == 0 ? match.TeamAUsers! : match.TeamBUsers!;

    public static Loadout Loadout(this Match match, int side) => side == 0 ? match.TeamALoadoutFrozen! : match.TeamBLoadoutFrozen!;

    public static void Finish(this Match match, BattleResult result, DateTimeOffset time)
    {
        match.DateFinished = time.ToText();
        match.MatchEndReason = result.Reason;
        // Without a winner no loadout is named.
        match.WinningLoadout = result.Winner is { } winner ? match.Loadout(winner).Key : null;
        match.LegendStatistics = result.Legends;
    }

    /// <summary>
    /// Whoever isn't in team A counts as side 1, even a stranger to the match; Has tells whether
    /// the player takes part at all.
    /// </summary>
    public static int SideOf(this Match match, string playerKey) => match.TeamAUsers!.Exists(user => user.Key == playerKey) ? 0 : 1;

    public static bool Has(this Match match, string playerKey) =>
        match.TeamAUsers!.Concat(match.TeamBUsers!).Any(user => user.Key == playerKey);
}
