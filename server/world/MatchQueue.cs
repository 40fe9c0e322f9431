using Quorvale.Api.Model;

namespace Quorvale.Server;

// The matchmaking queue. After a short wait, simulated players fill the free places.
sealed class MatchQueue(World world)
{
    const double Wait = 10;

    // A player whose client has not called for this many seconds is dropped from the queue.
    const double OfflineAfterSeconds = 6;

    readonly List<Entry> waiting = [];

    public void Join(List<Player> players, MatchMode mode)
    {
        if (players.Exists(Holds))
            return;
        players.ForEach(world.Matches.Leave);
        waiting.Add(new(players.ConvertAll(player => player.Key), mode, world.Uptime));
    }

    // Also takes the whole party out.
    public void Leave(Player player) => waiting.RemoveAll(entry => entry.Players.Contains(player.Key));

    // A member who leaves the party: the others search on, but not without their leader.
    public void Lose(Player player)
    {
        if (Find(player)?.Players is not { } party)
            return;
        if (party[0] == player.Key)
            Leave(player);
        else
            party.Remove(player.Key);
    }

    // Somebody who joins a party comes along if its leader is searching already.
    public void Follow(string leaderKey, Player player)
    {
        if (Find(leaderKey) is { } entry && !entry.Players.Contains(player.Key))
            entry.Players.Add(player.Key);
    }

    public bool Holds(Player player) => Find(player) != null;

    // They are out of their party too: without them the others can play.
    public void RemoveOfflinePlayers()
    {
        foreach (string key in waiting.SelectMany(entry => entry.Players).Where(IsOffline).ToList())
        {
            var player = world.Players.Find(key)!;
            if (world.Parties.JoinedBy(player) is { IsLobby: false } party)
                world.Parties.Remove(party, key);
            Leave(player);
        }
    }

    // Returns the player's status, and starts the match if the wait is over.
    public MatchMakingStatus Ask(Player player)
    {
        double waited = Find(player) is { } entry ? (world.Uptime - entry.Since).TotalSeconds : 0;
        if (waited >= Wait)
            Begin(Find(player)!);
        return new()
        {
            IsInQueue = Holds(player),
            NumberInQueue = waiting.Sum(entry => entry.Players.Count),
            SecondsInQueue = (int)waited,
            ExpectedWaitTime = Wait,
        };
    }

    Entry? Find(Player player) => Find(player.Key);

    Entry? Find(string key) => waiting.Find(entry => entry.Players.Contains(key));

    public bool IsOffline(string key) => world.Players.IsHuman(key) && !world.Presence.HasCalledWithin(OfflineAfterSeconds, key);

    void Begin(Entry first)
    {
        var mode = first.ModeForAll;
        List<string> sideA = [],
            sideB = [];
        foreach (var entry in waiting.Where(entry => entry.ModeForAll == mode).OrderByDescending(entry => entry == first).ToList())
        {
            var side = sideA.Count + entry.Players.Count <= mode.SideSize ? sideA : sideB;
            if (side.Count + entry.Players.Count > mode.SideSize || (side == sideB && mode.IsAgainstComputers))
                continue;
            side.AddRange(entry.Players);
            waiting.Remove(entry);
        }

        var guests = world.Matches.Opponents(mode.SideSize * 2 - sideA.Count - sideB.Count, [.. sideA, .. sideB]);
        int freeInA = mode.SideSize - sideA.Count;
        world.Matches.Begin(
            new()
            {
                Level = world.Tables.Levels[LevelTable.ForPlayers],
                IsMultiplayer = true,
                IsRanked = mode.IsRanked,
                SideA = [.. sideA.Select(world.Players.Open), .. guests.Take(freeInA)],
                SideB = [.. sideB.Select(world.Players.Open), .. guests.Skip(freeInA)],
                LoadoutOf = player => guests.Contains(player) ? player.Loadout : world.Parties.SharedBy(player) ?? player.Loadout,
                // one of them passes as a human, so that a lone player has somebody to talk to
                Computers = [.. guests.Skip(1)],
            }
        );
    }

    sealed record Entry(List<string> Players, MatchMode Mode, TimeSpan Since)
    {
        // A side has room for the whole party.
        public MatchMode ModeForAll => Mode with { SideSize = Math.Max(Mode.SideSize, Players.Count) };
    }
}
