using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed record LevelTable(List<Level> Levels, List<Campaign> Campaigns)
{
    // The level for matches from a queue or a lobby.
    public const string ForPlayers = "ranked5";

    // The level for the matches that simulated players play for spectators.
    public const string ForExhibitions = "ranked3";

    public const string FirstTutorial = "goblinTutorial1";
}
