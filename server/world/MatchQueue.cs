using Quorvale.Api.Model;

namespace Quorvale.Server;

// Players who look for a match. After a short wait simulated ones take the free places.
sealed class MatchQueue(World world)
{
    const double Wait = 10;

    // A client that was closed or killed asks no more, and its player looks for nothing.
    const double SilenceOfTheGone = 6;

    readonly List<Entry> waiting = [];

    public void Join(List<Player> players, MatchMode mode)
    {
        if (players.Exists(Holds))
            return;
        players.ForEach(world.Matches.Leave);
        mode = mode with { SideSize = Math.Max(mode.SideSize, players.Count) };
        waiting.Add(new(players.ConvertAll(player => player.Key), mode, world.Now));
    }

    public void Leave(Player player) => waiting.RemoveAll(entry => entry.Players.Contains(player.Key));

    public bool Holds(Player player) => Find(player) != null;

    public void ForgetTheGone() => waiting.RemoveAll(entry => entry.Players.Exists(IsGone));

    // Whoever asks when their wait is over has a match.
    public MatchMakingStatus Ask(Player player)
    {
        double waited = Find(player) is { } entry ? (world.Now - entry.Since).TotalSeconds : 0;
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

    Entry? Find(Player player) => waiting.Find(entry => entry.Players.Contains(player.Key));

    bool IsGone(string key) => world.Players.IsHuman(key) && !world.Presence.HasCalledWithin(SilenceOfTheGone, key);

    void Begin(Entry first)
    {
        var mode = first.Mode;
        List<string> sideA = [],
            sideB = [];
        foreach (var entry in waiting.Where(entry => entry.Mode == mode).OrderByDescending(entry => entry == first).ToList())
        {
            var side = sideA.Count + entry.Players.Count <= mode.SideSize ? sideA : sideB;
            if (side.Count + entry.Players.Count > mode.SideSize || (side == sideB && mode.IsAgainstComputers))
                continue;
            side.AddRange(entry.Players);
            waiting.Remove(entry);
        }

        var guests = world.Players.Simulated(mode.SideSize * 2 - sideA.Count - sideB.Count, [.. sideA, .. sideB]);
        int freeInA = mode.SideSize - sideA.Count;
        world.Matches.Begin(
            new()
            {
                Level = world.Tables.Levels[LevelTable.OfPlayers],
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

    sealed record Entry(List<string> Players, MatchMode Mode, DateTimeOffset Since);
}
