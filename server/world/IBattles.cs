using Quorvale.Api.Model;

namespace Quorvale.Server;

// Where matches are fought. A battle ends by a change of the world that calls `Matches.End`, before its players hear of the end.
// Both calls here come from within a change: do not wait in them for another thread.
interface IBattles
{
    void Begin(Match match);

    // Everybody has left, or the match was given up.
    void Stop(string matchKey);
}
