using Quorvale.Api.Model;

namespace Quorvale.Server;

// The running matches, from their creation to their end.
sealed class MatchBook
{
    readonly World world;
    readonly IBattles battles;
    readonly Dictionary<string, Match> running = [];
    readonly Dictionary<(string Match, string Player), MatchRedeemRewardData> paidEarly = [];

    public MatchBook(World world, IBattles battles)
    {
        this.world = world;
        this.battles = battles;
    }

    public IReadOnlyCollection<Match> Running => running.Values;

    public IEnumerable<Match> Finished => world.Exhibitions.Finished.Concat(world.Players.History.Select(played => played.Match));

    public Match? Find(string key) => running.GetValueOrDefault(key);

    public Match? CurrentOf(Player player) =>
        running.Values.FirstOrDefault(match => match.Has(player.Key) && !match.ResignedUsers!.Contains(player.Key));

    // Simulated players to play with or against. `others` are in the match already.
    public List<Player> Opponents(int count, List<string> others) => world.Players.Simulated(count, others, world.Presence.IsTaken);

    // Human players resign their current match and leave the queue first.
    public Match Begin(MatchPlan plan)
    {
        foreach (var player in plan.SideA.Concat(plan.SideB).Where(player => !player.IsSimulated))
        {
            Leave(player);
            world.Queue.Leave(player);
        }
        var match = plan.Make(world.Now);
        running.Add(match.Key!, match);
        battles.Begin(match);
        return match;
    }

    // The machine's clock was set by this much. The matches go on as before.
    public void Redate(TimeSpan change)
    {
        foreach (var match in running.Values)
            match.DateStarted = (match.DateStarted!.ToTime() + change).ToText();
    }

    public void Leave(Player player)
    {
        if (!player.IsSimulated && CurrentOf(player) is { } match)
            Resign(match, player);
    }

    // A side loses when all its humans have resigned.
    public void Resign(Match match, Player player)
    {
        if (!Desert(match, player))
        {
            battles.Resign(match.Key!, player.Key);
            return;
        }
        int side = match.SideOf(player.Key);
        battles.End(match.Key!, winner: 1 - side);
        End(match.Key!, Resigned(side));
    }

    // Takes the player out of the match, and returns true if that was the side's last human.
    // Otherwise the player is paid for a loss now, however the match ends.
    public bool Desert(Match match, Player player)
    {
        if (match.ResignedUsers!.Contains(player.Key))
            return false;
        match.ResignedUsers.Add(player.Key);
        int side = match.SideOf(player.Key);
        if (Humans(match, side).All(human => match.ResignedUsers.Contains(human.Key)))
            return true;
        if (!player.IsSimulated && running.ContainsKey(match.Key!))
        {
            paidEarly[(match.Key!, player.Key)] = Pay(world.Players.Open(player.Key), match, Resigned(side));
            world.Players.MustHold();
        }
        return false;
    }

    // The reward of a player who resigned from a match that is still running.
    public MatchRedeemRewardData? PaidEarly(string matchKey, Player player) => paidEarly.GetValueOrDefault((matchKey, player.Key));

    // Records the result and pays the players. Call it before telling the clients about the end.
    public void End(string key, BattleResult result)
    {
        if (!running.Remove(key, out var match))
            return;
        match.Finish(result, world.Now);
        List<Player> humans = [.. Humans(match, 0), .. Humans(match, 1)];
        if (humans.Count > 0)
            Remember(match, result, humans);
        else
            world.Exhibitions.Ended(match);
        world.Lobbies.MatchEnded(key);
    }

    void Remember(Match match, BattleResult result, List<Player> humans)
    {
        var rewards = humans.ToDictionary(
            player => player.Key,
            player => paidEarly.Remove((match.Key!, player.Key), out var paid) ? paid : Pay(player, match, result)
        );
        var placed = Lanes.All.SelectMany(lane => new[] { match.Loadout(0).At(lane), match.Loadout(1).At(lane) }).ToHashSet();
        var legends = humans.SelectMany(player => player.Legends).Where(legend => placed.Contains(legend.Key));
        world.Players.Remember(
            new()
            {
                Match = match,
                Rewards = rewards,
                Legends = [.. legends],
            }
        );
    }

    static BattleResult Resigned(int side) => new() { Winner = 1 - side, Reason = "resigned" };

    MatchRedeemRewardData Pay(Player player, Match match, BattleResult result) => new Payout(world, player, match, result).Pay();

    IEnumerable<Player> Humans(Match match, int side) =>
        match.Users(side).Where(user => world.Players.IsHuman(user.Key)).Select(user => world.Players.Open(user.Key!));
}
