using Quorvale.Api.Model;

namespace Quorvale.Server;

// The matches that are played now, from their making to their end.
sealed class MatchBook
{
    const double SecondsBetweenShows = 20;

    readonly World world;
    readonly IBattles battles;
    readonly Dictionary<string, Match> running = [];
    readonly Dictionary<(string Match, string Player), MatchRedeemRewardData> paidEarly = [];

    // The last that no human played; whoever comes too late to watch it must hear that it is over.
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

    // Whoever begins a match gives up another and waits for none. Only simulated players can be in two places.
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

    public void Leave(Player player)
    {
        if (!player.IsSimulated && CurrentOf(player) is { } match)
            Resign(match, player);
    }

    // A side that all its humans have left has lost.
    public void Resign(Match match, Player player)
    {
        if (!Desert(match, player))
            return;
        battles.Stop(match.Key!);
        End(match.Key!, Resigned(match.SideOf(player.Key)));
    }

    // Takes the player out of the match. Was it the last human of that side? If not, the player has lost now, however it ends.
    public bool Desert(Match match, Player player)
    {
        if (match.ResignedUsers!.Contains(player.Key))
            return false;
        match.ResignedUsers.Add(player.Key);
        int side = match.SideOf(player.Key);
        if (Humans(match, side).All(human => match.ResignedUsers.Contains(human.Key)))
            return true;
        if (!player.IsSimulated && running.ContainsKey(match.Key!))
            paidEarly[(match.Key!, player.Key)] = Pay(world.Players.Open(player.Key), match, Resigned(side));
        return false;
    }

    // What a match that goes on has paid to somebody who gave up.
    public MatchRedeemRewardData? PaidEarly(string matchKey, Player player) => paidEarly.GetValueOrDefault((matchKey, player.Key));

    // Pays everybody, and only then do players hear of the end.
    public void End(string key, BattleResult result)
    {
        if (!running.Remove(key, out var match))
            return;
        match.DateFinished = world.Now.ToText();
        match.MatchEndReason = result.Reason;
        match.WinningLoadout = result.Winner is { } winner ? match.Loadout(winner).Key : null;
        match.LegendStatistics = result.Legends;
        var rewards = Humans(match, 0)
            .Concat(Humans(match, 1))
            .ToDictionary(
                player => player.Key,
                player => paidEarly.Remove((key, player.Key), out var paid) ? paid : Pay(player, match, result)
            );
        if (rewards.Count > 0)
            world.Players.Remember(new PlayedMatch { Match = match, Rewards = rewards });
        else
        {
            lastShow = match;
            world.Later(SecondsBetweenShows, BeginShow);
        }
        world.Lobbies.MatchEnded(key);
    }

    static BattleResult Resigned(int side) => new() { Winner = 1 - side, Reason = "resigned" };

    MatchRedeemRewardData Pay(Player player, Match match, BattleResult result) => new Payout(world, player, match, result).Pay();

    IEnumerable<Player> Humans(Match match, int side) =>
        match.Users(side).Where(user => world.Players.IsHuman(user.Key)).Select(user => world.Players.Open(user.Key!));

    // There is always something to watch.
    void BeginShow()
    {
        var players = world.Tables.Accounts.Company.Spectated.ConvertAll(key => world.Players.Find(key)!);
        Begin(
            new()
            {
                Level = world.Tables.Levels[LevelTable.OfShows],
                IsMultiplayer = true,
                IsRanked = true,
                SideA = [players[0]],
                SideB = [players[1]],
            }
        );
    }
}
