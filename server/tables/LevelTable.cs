using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed record LevelTable(List<Level> Levels, List<Campaign> Campaigns)
{
    // Where players meet, from a queue or a lobby.
    public const string OfPlayers = "ranked5";

    // Where simulated players fight for whoever wants to watch.
    public const string OfShows = "ranked3";
}
