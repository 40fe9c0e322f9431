/*
 * Answers questions about the players as a whole by filtering or sorting world.Players.All anew
 * for each request; nothing is cached here. Lists of profiles pass through Show, which limits
 * their length and hands out public profiles only.
 */
using System.Text;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Queries over all players: who is online, the leaderboard and the search by name.
sealed class Community(World world)
{
    const int MostShown = 50;

    /// <summary>
    /// The query is lazy: each use goes through the players and asks Presence again.
    /// </summary>
    IEnumerable<Player> OnlinePlayers => world.Players.All.Where(world.Presence.IsOnline);

    public ServerStatusResponse Status(Call call) =>
        new()
        {
            NumUsers = OnlinePlayers.Count(),
            NumGames = world.Matches.Running.Count,
            Success = true,
        };

    public UsersOnlineResponse CountOnline(Call call) => new() { UsersOnline = OnlinePlayers.Count() };

    // What the community chat's widget tells about its members.
    public Document Widget(Call call) =>
        new("application/json", Encoding.UTF8.GetBytes($$"""{"presence_count": {{OnlinePlayers.Count()}}}"""));

    public ListProfileResponse Online(Call call) => Show(OnlinePlayers);

    public ListProfileResponse Best(Call call) => Show(world.Players.All.OrderByDescending(player => player.Profile.TrueElo));

    public SearchResponse Search(Call call)
    {
        string name = call.Read<SearchParameters>().Username ?? "";
        // An empty or missing name gets an empty response and never reaches the search.
        if (name == "")
            return new();
        return new() { Users = Show(world.Players.All.Where(player => player.IsCalled(name))).Profiles };
    }

    /// <summary>
    /// Take keeps the first 50 in the order given, so Best has to sort before it calls this.
    /// </summary>
    static ListProfileResponse Show(IEnumerable<Player> players) =>
        new() { Profiles = [.. players.Take(MostShown).Select(player => player.PublicProfile())] };
}
