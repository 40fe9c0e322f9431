using Quorvale.Api.Model;

namespace Quorvale.Server;

// Starts the lobbies' matches and acts for the simulated players in them.
// It also keeps two lobbies of simulated players: one waits for people, the other has a match to watch.
sealed class LobbyHost
{
    const double SecondsToGetReady = 3,
        SecondsBetweenGuests = 6,
        SecondsBetweenMatches = 20;
    const int Guests = 3;

    readonly World world;

    public LobbyHost(World world)
    {
        this.world = world;
        var company = world.Tables.Accounts.Company;
        world.Later(0, () => Open(company.Lobby));
        world.Later(0, () => KeepPlaying(Open(company.Playing)));
    }

    // Lets simulated players join a lobby that a human has opened, one after another, whenever the human is alone: no friend is there or
    // has been invited.
    public void SendGuests(Party party, int guests = Guests) =>
        world.Later(
            SecondsBetweenGuests,
            () =>
            {
                if (party.Leader != null && guests > 0)
                    SendGuests(party, SendGuest(party) ? guests - 1 : guests);
            }
        );

    // Makes the simulated players ready after a short delay, provided that a human is in the lobby.
    public void GetReady(Party party)
    {
        if (!HasHumans(party))
            return;
        foreach (var user in party.Users!.Where(user => user.AcceptedInvite == true && !world.Players.IsHuman(user.Key)))
            world.Later(SecondsToGetReady, () => SetReady(party, user));
    }

    public void SetReady(Party party, PartyUser user)
    {
        user.IsReady = true;
        // a lobby that has broken up in the meantime has no leader
        if (party.Leader != null && !world.Players.IsHuman(party.Leader.Key))
            world.Later(SecondsToGetReady, () => Start(party));
    }

    // Returns false if somebody is not ready, no human is present or the lobby's match is already running.
    public bool Start(Party party)
    {
        // the others would wait in the match for whoever has closed the game meanwhile
        foreach (var absent in party.Users!.Where(user => world.Queue.IsOffline(user.Key!)))
            absent.IsReady = false;
        if (party.MatchKey != null || !HasHumans(party) || !party.Users!.TrueForAll(user => user.IsReady == true))
            return false;
        party.MatchKey = world.Matches.Begin(Plan(party)).Key;
        return true;
    }

    public void MatchEnded(string matchKey)
    {
        if (world.Parties.Lobbies.FirstOrDefault(lobby => lobby.MatchKey == matchKey) is not { } party)
            return;
        party.MatchKey = null;
        party.Users!.ForEach(user => user.IsReady = false);
        GetReady(party);
    }

    MatchPlan Plan(Party party)
    {
        var sideA = party.TeamAUsers!.ConvertAll(world.Players.Open);
        var sideB = party.TeamBUsers!.ConvertAll(world.Players.Open);
        var opponent = world.Matches.Opponents(1, [.. party.TeamAUsers, .. party.TeamBUsers]);
        return new()
        {
            Level = world.Tables.Levels[LevelTable.ForPlayers],
            IsMultiplayer = true,
            SideA = sideA.Count > 0 ? sideA : opponent,
            SideB = sideB.Count > 0 ? sideB : opponent,
            Computers = opponent,
        };
    }

    bool HasHumans(Party party) => party.Users!.Exists(user => world.Players.IsHuman(user.Key));

    // Returns whether one has come.
    bool SendGuest(Party party)
    {
        if (party.MatchKey != null || party.Users!.Count(user => world.Players.IsHuman(user.Key)) > 1 || world.Parties.IsFull(party))
            return false;
        if (world.Players.Awake().Find(world.Presence.IsFree) is not { } guest)
            return false;
        world.Parties.Enter(party, guest);
        return true;
    }

    Party Open(List<string> playerKeys)
    {
        var players = playerKeys.ConvertAll(world.Players.Open);
        var party = world.Parties.Begin(players[0], isLobby: true);
        players.ForEach(player => world.Parties.Enter(party, player));
        return party;
    }

    // Starts the next match of simulated players, unless a human has come in between two matches.
    void KeepPlaying(Party party)
    {
        if (party.MatchKey == null && !HasHumans(party))
            party.MatchKey = world.Exhibitions.Begin(Plan(party)).Key;
        world.Later(SecondsBetweenMatches, () => KeepPlaying(party));
    }
}
