using Quorvale.Api.Model;

namespace Quorvale.Server;

// Runs the battles of matches. A battle reports its end by calling `Matches.End` in a `World.Change`, before it tells its players.
// All methods are called inside a change, so they must not wait for another thread.
interface IBattles
{
    // Also names the game server in the match's record, so that the players find it.
    void Begin(Match match);

    // For a player who has given up without the battle's knowledge, while others of the side play on.
    void Resign(string matchKey, string playerKey);

    // Whoever is still there sees the end.
    void End(string matchKey, int winner);
}
