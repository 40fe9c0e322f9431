/*
 * Counts, ranks and searches the players by running a fresh query over world.Players.All for each
 * request. Online, Best and Search share Show, which turns the players into public profiles.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// All players together: who is online, who is best, who is called what.
sealed class Crowd(World world)
{
    const int MostShown = 50;

    /// <summary>
    /// Evaluated at each use, so two answers can differ as players come and go.
    /// </summary>
    IEnumerable<Player> Here => world.Players.All.Where(world.Presence.IsOnline);

    public ServerStatusResponse Status(Call call) =>
        new()
        {
            NumUsers = Here.Count(),
            NumGames = world.Matches.Running.Count,
            Success = true,
        };

    public UsersOnlineResponse CountOnline(Call call) => new() { UsersOnline = Here.Count() };

    public ListProfileResponse Online(Call call) => Show(Here);

    public ListProfileResponse Best(Call call) => Show(world.Players.All.OrderByDescending(player => player.Profile.TrueElo));

    public SearchResponse Search(Call call)
    {
        string name = call.Read<SearchParameters>().Username ?? "";
        // Without a name there is nothing to look for, so the response stays empty.
        if (name == "")
            return new();
        return new() { Users = Show(world.Players.All.Where(player => player.IsCalled(name))).Profiles };
    }

    /// <summary>
    /// The limit applies before the conversion, so at most 50 profiles are built, however many
    /// players match.
    /// </summary>
    static ListProfileResponse Show(IEnumerable<Player> players) =>
        new() { Profiles = [.. players.Take(MostShown).Select(player => player.PublicProfile())] };
}
