using Quorvale.Api.Model;

namespace Quorvale.Server;

// All parties and lobbies. They are kept in memory only, and players who go offline are removed from them.
sealed class PartyBook(World world)
{
    const double OfflineAfterSeconds = 60;
    const double SecondsToAnswer = 2;

    // A lobby waits for its leader no longer than this: then somebody else can start the match.
    const double SecondsToLead = 15;

    // How long a person may think about an invitation. A lobby can't start before that is settled.
    const double SecondsToDecide = 60;

    readonly List<Party> all = [];
    readonly Dictionary<string, Loadout> loadouts = [];

    // The invitation that each player was told of last.
    readonly Dictionary<string, Party> told = [];

    public IEnumerable<Party> Lobbies => all.Where(party => party.IsLobby == true);

    public Party? JoinedBy(Player player) => all.Find(party => User(party, player)?.AcceptedInvite == true);

    // The one that the player sees stays until it is answered or withdrawn, whoever else invites them.
    public Party? InvitationOf(Player player) =>
        told.TryGetValue(player.Key, out var seen) && Invites(seen, player) ? seen : all.Find(party => Invites(party, player));

    // Whoever is alone in a party, waiting for an answer, can still be invited by others.
    public bool HasCompany(Player player) => JoinedBy(player) is { } party && (party.IsLobby == true || Members(party).Count > 1);

    // The party in which the player has company, or one that has invited the player, or else the one in which they wait for others.
    public Party? Of(Player player)
    {
        RemoveOfflinePlayers();
        if (HasCompany(player) || InvitationOf(player) is not { } invitation)
            return JoinedBy(player);
        return told[player.Key] = invitation;
    }

    // Whoever invites others instead of answering declines the invitation that they see.
    public void DeclineSeen(Player player)
    {
        if (told.Remove(player.Key, out var seen) && Invites(seen, player))
            Remove(seen, player.Key);
    }

    // Ends the invitation that the player sees. Null if it has been withdrawn meanwhile: the answer isn't meant for another one.
    public Party? TakeAnswered(Player player)
    {
        var invitation = InvitationOf(player);
        return !told.Remove(player.Key, out var seen) || seen == invitation ? invitation : null;
    }

    public List<Player> Members(Party party) => Players(party, haveAccepted: true);

    // A party's shared loadout. Lobbies have none.
    public Loadout? Loadout(string? key) => key == null ? null : loadouts.GetValueOrDefault(key);

    public Loadout? SharedBy(Player player) => Loadout(JoinedBy(player)?.TeamALoadoutKey);

    public bool IsFull(Party party)
    {
        int most = party.IsLobby == true ? world.Tables.Accounts.LobbySize : Party.MostMembers;
        return party.Users!.Count >= most;
    }

    // Whoever leads a party takes the members along into a lobby, and invites those again who have not answered yet. Who has
    // company by now would not see the invitation, and the lobby would wait for them.
    public Party Begin(Player leader, bool isLobby)
    {
        var led = isLobby && JoinedBy(leader) is { IsLobby: false } own && own.Leader!.Key == leader.Key ? own : null;
        List<Player> mates = led == null ? [] : Members(led),
            guests = led == null ? [] : Players(led, haveAccepted: false).FindAll(guest => !HasCompany(guest));
        var party = new Party
        {
            Key = World.NewKey("party"),
            DateCreated = world.Now.ToText(),
            IsLobby = isLobby,
            Users = [],
            TeamAUsers = [],
            TeamBUsers = [],
            TeamALoadoutKey = isLobby ? null : World.NewKey("loadout"),
        };
        all.Add(party);
        Enter(party, leader);
        mates.ForEach(mate => Enter(party, mate));
        guests.ForEach(guest => Invite(party, guest));
        return party;
    }

    // Does nothing if the guest is already invited or a member. A simulated player's invitation gives way to a person's.
    public void Invite(Party party, Player guest)
    {
        if (User(party, guest) != null)
            return;
        if (HasPeople(party))
            foreach (var other in all.Where(other => Invites(other, guest) && !HasPeople(other)).ToList())
                Remove(other, guest.Key);
        party.Users!.Add(Entry(guest, hasAccepted: false));
        if (guest.IsSimulated)
            world.Later(SecondsToAnswer, () => Answer(party, guest));
        else
            EndLater(party, invitation: party.Users[^1]);
    }

    public void Enter(Party party, Player player)
    {
        var previous = JoinedBy(player);
        if (previous == party)
            return;
        if (previous != null)
            Remove(previous, player.Key);
        if (party.Leader != null || party.IsLobby == true) // a party of one's own, to invite somebody, doesn't end the search
            world.Queue.Leave(player);
        party.Users!.RemoveAll(user => user.Key == player.Key);
        party.Users.Add(Entry(player, hasAccepted: true));
        party.Leader ??= party.Users[0];
        Arrange(party, newcomer: player);
        if (party.IsLobby == true)
        {
            (party.TeamAUsers!.Count <= party.TeamBUsers!.Count ? party.TeamAUsers : party.TeamBUsers).Add(player.Key);
            world.Lobbies.GetReady(party);
        }
        else
            world.Queue.Follow(party.Leader!.Key!, player);
    }

    public void Remove(Party party, string playerKey)
    {
        var player = world.Players.Find(playerKey)!;
        if (party.IsLobby != true && JoinedBy(player) == party)
            world.Queue.Lose(player);
        party.Users!.RemoveAll(user => user.Key == playerKey);
        party.TeamAUsers!.Remove(playerKey);
        party.TeamBUsers!.Remove(playerKey);
        Arrange(party);
        if (party.Leader == null || (party.IsLobby != true && party.Users.Count < 2))
        {
            all.Remove(party);
            loadouts.Remove(party.TeamALoadoutKey ?? "");
        }
        else if (party.IsLobby == true)
            world.Lobbies.GetReady(party); // a simulated leader may have waited for this player only
    }

    // Who goes into a match with the player. A member who has closed the game would keep the others waiting, and is out of the party.
    public List<Player> Gather(Player leader)
    {
        if (JoinedBy(leader) is not { IsLobby: false } party)
            return [leader];
        foreach (var absent in Members(party).Where(member => world.Queue.IsOffline(member.Key)))
            Remove(party, absent.Key);
        return Members(party);
    }

    public void Renamed(Player player)
    {
        foreach (var user in all.Select(party => User(party, player)).OfType<PartyUser>())
            user.Username = player.Profile.Username;
    }

    List<Player> Players(Party party, bool haveAccepted) =>
        [.. party.Users!.Where(user => user.AcceptedInvite == haveAccepted).Select(user => world.Players.Find(user.Key)!)];

    bool HasPeople(Party party) => Members(party).Exists(member => !member.IsSimulated);

    bool Invites(Party party, Player player) => all.Contains(party) && User(party, player)?.AcceptedInvite == false;

    public static PartyUser? User(Party party, Player player) => party.Users!.Find(user => user.Key == player.Key);

    static PartyUser Entry(Player player, bool hasAccepted) =>
        new()
        {
            Key = player.Key,
            Username = player.Profile.Username,
            AcceptedInvite = hasAccepted,
            IsReady = false,
        };

    // Chooses the leader and lists them first. A simulated player may lead humans only in a lobby.
    void Arrange(Party party, Player? newcomer = null)
    {
        var users = party.Users!;
        var human = users.Find(user => user.AcceptedInvite == true && world.Players.IsHuman(user.Key));
        bool mayLead = party.IsLobby == true || human == null || world.Players.IsHuman(party.Leader!.Key);
        if (!mayLead || !users.Contains(party.Leader!))
            party.Leader = human;
        if (party.Leader == null)
            return;
        users.Remove(party.Leader);
        users.Insert(0, party.Leader);
        if (party.TeamALoadoutKey != null)
            ShareLoadout(party, party.TeamALoadoutKey, newcomer);
    }

    // The shared loadout starts as the leader's, and again when a person takes over from the simulated player who has invited them.
    void ShareLoadout(Party party, string key, Player? newcomer)
    {
        var members = Members(party);
        List<Player> toAdmit = newcomer == null ? [] : [newcomer];
        if (!loadouts.TryGetValue(key, out var loadout) || newcomer == members[0])
        {
            loadouts[key] = loadout = new() { Key = key, Slots = members[0].Loadout.Slots };
            loadout.Fill(members[0].Loadout.At);
            toAdmit = members[1..];
        }
        loadout.Users = members.ConvertAll(member => member.Key);
        var lanes = new PartyLanes(loadout, members);
        lanes.FillGaps();
        toAdmit.ForEach(lanes.Admit);
    }

    // Somebody else may have taken the guest along meanwhile.
    void Answer(Party party, Player guest)
    {
        if (!Invites(party, guest))
            return;
        if (world.Presence.IsTaken(guest))
            Remove(party, guest.Key);
        else
            Enter(party, guest);
    }

    // Whoever accepts or is invited once more gets a new entry.
    void EndLater(Party party, PartyUser invitation)
    {
        bool couldAnswer = CanAnswer();
        world.Later(
            SecondsToDecide,
            () =>
            {
                if (!party.Users!.Contains(invitation))
                    return;
                if (couldAnswer && CanAnswer())
                    Remove(party, invitation.Key!);
                else
                    EndLater(party, invitation);
            }
        );

        // Nobody can answer during a match. A party can play without its guest, a lobby can't.
        bool CanAnswer() => party.IsLobby == true || world.Matches.CurrentOf(world.Players.Find(invitation.Key)!) == null;
    }

    void RemoveOfflinePlayers()
    {
        foreach (var party in all.ToList())
        {
            foreach (var user in party.Users!.ToList())
            {
                if (IsAway(user, OfflineAfterSeconds))
                    Remove(party, user.Key!);
            }
            if (party is { IsLobby: true, MatchKey: null, Leader: { } leader } && IsAway(leader, SecondsToLead))
                PassOn(party);
        }
    }

    bool IsAway(PartyUser user, double seconds) => world.Players.IsHuman(user.Key) && !world.Presence.HasCalledWithin(seconds, user.Key!);

    void PassOn(Party lobby)
    {
        if (
            lobby.Users!.Find(user => user.AcceptedInvite == true && world.Players.IsHuman(user.Key) && !IsAway(user, SecondsToLead))
            is not { } next
        )
            return;
        lobby.Leader = next;
        Arrange(lobby);
    }
}
