using Quorvale.Api.Model;

namespace Quorvale.Server;

/// The matches that are played now, from their making to their end.
sealed class MatchBook
{
    const double SecondsBetweenShows = 20;

    readonly World world;
    readonly IBattles battles;
    readonly Dictionary<string, Match> running = [];

    /// The last that no human played; whoever comes too late to watch it must hear that it is over.
    Match? lastShow;

    public MatchBook(World world, IBattles battles)
    {
        this.world = world;
        this.battles = battles;
        world.Later(0, BeginShow);
    }

    public IReadOnlyCollection<Match> Running => running.Values;

    public Match? Find(string key) => running.GetValueOrDefault(key) ?? (lastShow?.Key == key ? lastShow : null);

    public Match? CurrentOf(Player player) =>
        running.Values.FirstOrDefault(match => match.Has(player.Key) && !match.ResignedUsers!.Contains(player.Key));

    /// Whoever begins a match gives up another and waits for none.
    public Match Begin(MatchPlan plan)
    {
        foreach (var player in plan.SideA.Concat(plan.SideB))
        {
            Leave(player);
            world.Queue.Leave(player);
        }
        var match = plan.Make(world.Now);
        running.Add(match.Key!, match);
        battles.Begin(match);
        return match;
    }

    /// Simulated players can be in two places.
    public void Leave(Player player)
    {
        if (!player.IsSimulated && CurrentOf(player) is { } match)
            Resign(match, player);
    }

    /// A side that all its humans have left has lost.
    public void Resign(Match match, Player player)
    {
        match.ResignedUsers!.Add(player.Key);
        int side = match.SideOf(player.Key);
        if (Humans(match, side).All(human => match.ResignedUsers.Contains(human.Key)))
        {
            battles.Stop(match.Key!);
            End(match.Key!, new() { Winner = 1 - side, Reason = "resigned" });
        }
    }

    /// Pays everybody, and only then do players hear of the end.
    public void End(string key, BattleResult result)
    {
        if (!running.Remove(key, out var match))
            return;
        match.DateFinished = world.Now.ToText();
        match.MatchEndReason = result.Reason;
        match.WinningLoadout = result.Winner is { } winner ? match.Loadout(winner).Key : null;
        match.LegendStatistics = result.Legends;
        var rewards = Humans(match, 0).Concat(Humans(match, 1))
            .ToDictionary(player => player.Key, player => new Payout(world, player, match, result).Pay());
        if (rewards.Count > 0)
            world.Players.Remember(new PlayedMatch { Match = match, Rewards = rewards });
        else
        {
            lastShow = match;
            world.Later(SecondsBetweenShows, BeginShow);
        }
        world.Lobbies.MatchEnded(key);
    }

    IEnumerable<Player> Humans(Match match, int side) =>
        match.Users(side).Where(user => world.Players.IsHuman(user.Key)).Select(user => world.Players.Open(user.Key!));

    /// There is always something to watch.
    void BeginShow()
    {
        var players = world.Tables.Accounts.Company.Spectated.ConvertAll(key => world.Players.Find(key)!);
        Begin(new()
        {
            Level = world.Tables.Levels["ranked3"],
            IsMultiplayer = true,
            IsRanked = true,
            SideA = [players[0]],
            SideB = [players[1]],
        });
    }
}
