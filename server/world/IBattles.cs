using Quorvale.Api.Model;

namespace Quorvale.Server;

// Runs the battles of matches. A battle reports its end by calling `Matches.End` in a `World.Change`, before it tells its players.
// Both methods are called inside a change, so they must not wait for another thread.
interface IBattles
{
    // Also names the game server in the match's record, so that the players find it.
    void Begin(Match match);

    // Everybody has left, or the match was given up.
    void Stop(string matchKey);
}
