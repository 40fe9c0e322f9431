using Quorvale.Api.Model;

namespace Quorvale.Server;

// The running matches, from their creation to their end.
sealed class MatchBook
{
    const double SecondsBetweenExhibitions = 20;

    readonly World world;
    readonly IBattles battles;
    readonly Dictionary<string, Match> running = [];
    readonly Dictionary<(string Match, string Player), MatchRedeemRewardData> paidEarly = [];

    // The last finished match without humans. It is not in the history, but a late spectator must still learn that it is over.
    Match? lastExhibition;

    public MatchBook(World world, IBattles battles)
    {
        this.world = world;
        this.battles = battles;
        world.Later(0, BeginExhibition);
    }

    public IReadOnlyCollection<Match> Running => running.Values;

    public Match? Find(string key) => running.GetValueOrDefault(key) ?? (lastExhibition?.Key == key ? lastExhibition : null);

    public Match? CurrentOf(Player player) =>
        running.Values.FirstOrDefault(match => match.Has(player.Key) && !match.ResignedUsers!.Contains(player.Key));

    // Human players resign their current match and leave the queue first. Only simulated players can be in several matches.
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

    // A side loses when all its humans have resigned.
    public void Resign(Match match, Player player)
    {
        if (!Desert(match, player))
            return;
        battles.Stop(match.Key!);
        End(match.Key!, Resigned(match.SideOf(player.Key)));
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
            paidEarly[(match.Key!, player.Key)] = Pay(world.Players.Open(player.Key), match, Resigned(side));
        return false;
    }

    // The reward of a player who resigned from a match that is still running.
    public MatchRedeemRewardData? PaidEarly(string matchKey, Player player) => paidEarly.GetValueOrDefault((matchKey, player.Key));

    // Records the result and pays the players. Call it before telling the clients about the end.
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
            lastExhibition = match;
            world.Later(SecondsBetweenExhibitions, BeginExhibition);
        }
        world.Lobbies.MatchEnded(key);
    }

    static BattleResult Resigned(int side) => new() { Winner = 1 - side, Reason = "resigned" };

    MatchRedeemRewardData Pay(Player player, Match match, BattleResult result) => new Payout(world, player, match, result).Pay();

    IEnumerable<Player> Humans(Match match, int side) =>
        match.Users(side).Where(user => world.Players.IsHuman(user.Key)).Select(user => world.Players.Open(user.Key!));

    // Starts a match between simulated players, so that there is always one to watch.
    void BeginExhibition()
    {
        var players = world.Tables.Accounts.Company.Spectated.ConvertAll(key => world.Players.Find(key)!);
        Begin(
            new()
            {
                Level = world.Tables.Levels[LevelTable.ForExhibitions],
                IsMultiplayer = true,
                IsRanked = true,
                SideA = [players[0]],
                SideB = [players[1]],
            }
        );
    }
}
