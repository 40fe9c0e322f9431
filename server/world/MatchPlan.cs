using Quorvale.Api.Model;

namespace Quorvale.Server;

// The players and the level of a match that is about to be created.
sealed class MatchPlan
{
    public required Level Level { get; init; }
    public string? Difficulty { get; init; }
    public bool IsMultiplayer { get; init; }
    public bool IsRanked { get; init; }
    public required List<Player> SideA { get; init; }
    public required List<Player> SideB { get; init; }

    // Chooses each player's loadout; the members of a party share one.
    public Func<Player, Loadout> LoadoutOf { get; init; } = player => player.Loadout;

    // The simulated players that are shown as computer players; the others appear as humans.
    public List<Player> Computers { get; init; } = [];

    public Match Make(DateTimeOffset now)
    {
        var loadoutA = Freeze(SideA);
        var loadoutB = Freeze(SideB);
        return new()
        {
            Key = World.NewKey("match"),
            DateCreated = now.ToText(),
            DateStarted = now.ToText(),
            TeamALoadout = loadoutA.Key,
            TeamBLoadout = loadoutB.Key,
            TeamALoadoutFrozen = loadoutA,
            TeamBLoadoutFrozen = loadoutB,
            TeamAUsers = SideA.ConvertAll(Show),
            TeamBUsers = SideB.ConvertAll(Show),
            IsMultiplayer = IsMultiplayer,
            IsRanked = IsRanked,
            NumSpectators = 0,
            Difficulty = Difficulty,
            JoinedUsers = [],
            ReadyUsers = [],
            ResignedUsers = [],
            LegendStatistics = [],
            LegendsFrozen = Wardrobe.Dress([.. Placed(SideA, 0, loadoutA), .. Placed(SideB, 1, loadoutB)]),
            Level = Level,
        };
    }

    Profile Show(Player player)
    {
        var profile = player.PublicProfile();
        profile.IsAi = Computers.Contains(player);
        return profile;
    }

    static IEnumerable<(Player, int, Champion)> Placed(List<Player> players, int side, Loadout loadout) =>
        from player in players
        from legend in player.Legends
        where Lanes.All.Any(lane => loadout.At(lane) == legend.Key)
        select (player, side, legend);

    // A copy for this match, unaffected by later edits. The players of a side fill the lanes in turn.
    Loadout Freeze(List<Player> side)
    {
        int lanes = 0;
        var loadout = new Loadout
        {
            Key = World.NewKey("loadout"),
            User = side[0].Key,
            Users = side.ConvertAll(player => player.Key),
            Slots = CommanderSpells(side),
        };
        loadout.Fill(lane => LoadoutOf(side[lanes++ % side.Count]).At(lane));
        new PartyLanes(loadout, side).FillGaps(); // somebody may just be choosing, or has dismissed a legend
        return loadout;
    }

    // The side's spells, chosen by its people rather than by simulated players. Two people bring their first spell each.
    static List<string> CommanderSpells(List<Player> side) =>
        [
            .. (
                from player in side
                from slot in (player.Loadout.Slots ?? []).Index()
                orderby player.IsSimulated, slot.Index
                select slot.Item
            )
                .Distinct()
                .Take(Loadout.SlotCount),
        ];
}
