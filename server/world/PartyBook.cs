using Quorvale.Api.Model;

namespace Quorvale.Server;

// All parties and lobbies. They are kept in memory only, and players who go offline are removed from them.
sealed class PartyBook(World world)
{
    const double OfflineAfterSeconds = 60;
    const double SecondsToAnswer = 2;

    readonly List<Party> all = [];
    readonly Dictionary<string, Loadout> loadouts = [];

    public IEnumerable<Party> Lobbies => all.Where(party => party.IsLobby == true);

    public Party? JoinedBy(Player player) => all.Find(party => User(party, player)?.AcceptedInvite == true);

    public Party? InvitationOf(Player player) => all.Find(party => User(party, player)?.AcceptedInvite == false);

    // The party that the player is in, or else one that has invited the player.
    public Party? Of(Player player)
    {
        RemoveOfflinePlayers();
        return JoinedBy(player) ?? InvitationOf(player);
    }

    public List<Player> Members(Party party) =>
        [.. party.Users!.Where(user => user.AcceptedInvite == true).Select(user => world.Players.Find(user.Key)!)];

    // A party's shared loadout. Lobbies have none.
    public Loadout? Loadout(string? key) => key == null ? null : loadouts.GetValueOrDefault(key);

    public Loadout? SharedBy(Player player) => Loadout(JoinedBy(player)?.TeamALoadoutKey);

    public bool IsFull(Party party)
    {
        int most = party.IsLobby == true ? world.Tables.Accounts.LobbySize : Party.MostMembers;
        return party.Users!.Count >= most;
    }

    public Party Begin(Player leader, bool isLobby)
    {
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
        return party;
    }

    // Does nothing if the guest is already invited or a member.
    public void Invite(Party party, Player guest)
    {
        if (User(party, guest) != null)
            return;
        party.Users!.Add(Entry(guest, hasAccepted: false));
        if (guest.IsSimulated)
            world.Later(SecondsToAnswer, () => Answer(party, guest));
    }

    public void Enter(Party party, Player player)
    {
        var previous = JoinedBy(player);
        if (previous == party)
            return;
        if (previous != null)
            Remove(previous, player.Key);
        world.Queue.Leave(player);
        party.Users!.RemoveAll(user => user.Key == player.Key);
        party.Users.Add(Entry(player, hasAccepted: true));
        party.Leader ??= party.Users[0];
        Arrange(party);
        if (party.IsLobby == true)
        {
            (party.TeamAUsers!.Count <= party.TeamBUsers!.Count ? party.TeamAUsers : party.TeamBUsers).Add(player.Key);
            world.Lobbies.GetReady(party);
        }
    }

    // A party that loses a member also leaves the matchmaking queue.
    public void Remove(Party party, string playerKey)
    {
        var player = world.Players.Find(playerKey)!;
        if (party.IsLobby != true && JoinedBy(player) == party)
            world.Queue.Leave(player);
        party.Users!.RemoveAll(user => user.Key == playerKey);
        party.TeamAUsers!.Remove(playerKey);
        party.TeamBUsers!.Remove(playerKey);
        Arrange(party);
        if (party.Leader == null || (party.IsLobby != true && party.Users.Count < 2))
        {
            all.Remove(party);
            loadouts.Remove(party.TeamALoadoutKey ?? "");
        }
    }

    public void Renamed(Player player)
    {
        foreach (var user in all.Select(party => User(party, player)).OfType<PartyUser>())
            user.Username = player.Profile.Username;
    }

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
    void Arrange(Party party)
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
            ShareLoadout(party, party.TeamALoadoutKey);
    }

    // The shared loadout starts as the leader's, and is reset to that when it holds a legend of somebody who has left.
    void ShareLoadout(Party party, string key)
    {
        var members = Members(party);
        var legends = members.SelectMany(member => member.Legends, (_, legend) => legend.Key).Append("").ToList();
        if (!loadouts.TryGetValue(key, out var loadout) || !Lanes.All.All(lane => legends.Contains(loadout.At(lane))))
        {
            loadouts[key] = loadout = new() { Key = key, Slots = members[0].Loadout.Slots };
            loadout.Fill(members[0].Loadout.At);
        }
        loadout.Users = members.ConvertAll(member => member.Key);
    }

    void Answer(Party party, Player guest)
    {
        if (all.Contains(party) && User(party, guest) != null)
            Enter(party, guest);
    }

    void RemoveOfflinePlayers()
    {
        foreach (var party in all.ToList())
        {
            foreach (var user in party.Users!.ToList())
            {
                if (world.Players.IsHuman(user.Key) && !world.Presence.HasCalledWithin(OfflineAfterSeconds, user.Key!))
                    Remove(party, user.Key!);
            }
        }
    }
}
