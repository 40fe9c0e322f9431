/*
 * Lets players open, join and arrange a lobby until its leader starts the match. A lobby is a
 * `Party` with `IsLobby` set, held by `world.Parties`, while `world.Lobbies` handles guests,
 * readiness and the start. `Mine` finds the caller's lobby, and `AsLeader` builds on it for
 * `Kick`, `SetTeam` and `Start`.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Custom matches: players gather in two teams, get ready, and the leader starts.
sealed class Lobbies(World world)
{
    public LobbiesList Open(Call call) => new() { Lobbies = [.. world.Parties.Lobbies] };

    public Party Create(Call call)
    {
        var lobby = world.Parties.Begin(call.Me, isLobby: true);
        world.Lobbies.SendGuests(lobby);
        return lobby;
    }

    public StatusResponse Join(Call call)
    {
        var lobby = world.Parties.Lobbies.FirstOrDefault(lobby => lobby.Key == call["lobbyKey"]) ?? throw BadCall.Missing("lobby");
        // A lobby with a match key can still be found in the list, so it has to be refused here,
        // before `Enter`.
        if (lobby.MatchKey != null)
            throw new Refusal("They have just started without you. Watch them, or come back after the match!");
        if (world.Parties.IsFull(lobby))
            throw new Refusal("This lobby is full");
        world.Parties.Enter(lobby, call.Me);
        return Answers.Done;
    }

    public StatusResponse Ready(Call call)
    {
        var lobby = Mine(call);
        world.Lobbies.SetReady(lobby, PartyBook.User(lobby, call.Me)!);
        return Answers.Done;
    }

    public StatusResponse Kick(Call call)
    {
        var (lobby, user) = AsLeader(call, call["userKey"]);
        if (user == lobby.Leader)
            throw new Refusal("You can't kick yourself");
        world.Parties.Remove(lobby, user.Key!);
        return Answers.Done;
    }

    public StatusResponse SetTeam(Call call)
    {
        var (lobby, user) = AsLeader(call, call["userKey"]);
        // The team is chosen before anybody is moved, so an unknown number leaves the user where
        // they were.
        var team = call["team"] switch
        {
            "0" => lobby.TeamAUsers!,
            "1" => lobby.TeamBUsers!,
            _ => throw BadCall.Missing("team"),
        };
        // The second `Remove` runs only if the first found nothing. A user of team A sent to "1"
        // leaves A and is added to B; one who is in neither team isn't added to any.
        if (lobby.TeamAUsers!.Remove(user.Key!) || lobby.TeamBUsers!.Remove(user.Key!))
            team.Add(user.Key!);
        return Answers.Done;
    }

    public StatusResponse Start(Call call)
    {
        var (lobby, _) = AsLeader(call, call.Me.Key);
        // The larger team decides: 6 against 2 is refused just like 6 against 6.
        if (Math.Max(lobby.TeamAUsers!.Count, lobby.TeamBUsers!.Count) > Lanes.All.Length)
            throw new Refusal("A team has room for five players");
        return world.Lobbies.Start(lobby) ? Answers.Done : throw new Refusal("Not everybody is ready");
    }

    Party Mine(Call call) => world.Parties.JoinedBy(call.Me) is { IsLobby: true } lobby ? lobby : throw BadCall.Missing("lobby of yours");

    // The caller's lobby and one of its users. Refuses unless the caller is the leader.
    (Party Lobby, PartyUser User) AsLeader(Call call, string userKey)
    {
        // Leadership is checked before the user is looked up, so others get the same refusal
        // whichever key they send.
        var lobby = Mine(call);
        if (lobby.Leader!.Key != call.Me.Key)
            throw new Refusal("Only the leader can do this");
        return (lobby, lobby.Users!.Find(user => user.Key == userKey) ?? throw BadCall.Missing("player in your lobby"));
    }
}
