namespace Quorvale.Api.Model;

// A match, from creation to end. Dates are strings in the server's format.
public partial class Match : ApiRecord
{
    public string? Key { get; set; }
    public string? DateCreated { get; set; }
    public string? DateStarted { get; set; }
    public string? DateStartedLoading { get; set; }
    public string? DateLoaded { get; set; }
    public string? DateFinished { get; set; }
    public string? DateLastHeartBeat { get; set; }

    // Loadout keys; the winner is the one whose key is `WinningLoadout`.
    public string? TeamALoadout { get; set; }
    public string? TeamBLoadout { get; set; }

    // The loadouts as they were when the match began.
    public Loadout? TeamALoadoutFrozen { get; set; }
    public Loadout? TeamBLoadoutFrozen { get; set; }

    public string? WinningLoadout { get; set; }

    // The match can be joined once this is set.
    public string? GameServerIP { get; set; }
    public string? GameServerHostname { get; set; }
    public string? GameServerName { get; set; }

    // Null stands for the usual port.
    public int? GameServerPort { get; set; }

    public bool? IsMultiplayer { get; set; }
    public bool? IsRanked { get; set; }
    public bool? ShouldAutoStart { get; set; }
    public string? MatchEndReason { get; set; }
    public int? NumSpectators { get; set; }
    public string? Difficulty { get; set; }

    // User keys.
    public List<string>? JoinedUsers { get; set; }
    public List<string>? ReadyUsers { get; set; }
    public List<string>? ResignedUsers { get; set; }

    // Including computer players.
    public List<Profile>? TeamAUsers { get; set; }
    public List<Profile>? TeamBUsers { get; set; }

    public List<LegendStatistics>? LegendStatistics { get; set; }
    public List<Champion>? LegendsFrozen { get; set; }
    public Level? Level { get; set; }

    // A term to translate.
    public static string GetMatchType(Match? match) =>
        match switch
        {
            null => "",
            { IsRanked: true } => "RANKED "
                + match.Level?.NumLegends switch
                {
                    5 => "2v2",
                    3 => "1v1",
                    _ => "",
                },
            { IsMultiplayer: true } => "CASUAL",
            _ => "SINGLE PLAYER",
        };

    public static string GetTeamAUsers(Match? match) => Usernames(match?.TeamAUsers);

    public static string GetTeamBUsers(Match? match) => Usernames(match?.TeamBUsers);

    public static float GetTeamARating(Match? match) => Rating(match?.TeamAUsers);

    public static float GetTeamBRating(Match? match) => Rating(match?.TeamBUsers);

    // The team's first player with a membership, otherwise its first player.
    public static Profile? GetTeamAHighestMembershipStatus(Match match) => FirstMember(match.TeamAUsers);

    public static Profile? GetTeamBHighestMembershipStatus(Match match) => FirstMember(match.TeamBUsers);

    public static bool IsOtherUsersInMatch(Match match) => Humans(match.TeamAUsers) + Humans(match.TeamBUsers) > 1;

    static string Usernames(List<Profile>? team) => string.Join(" | ", team?.Select(player => player.Username) ?? []);

    static float Rating(List<Profile>? team) => team is { Count: > 0 } ? team.Average(player => (float)(player.TrueElo ?? 1500)) : 1500;

    static Profile? FirstMember(List<Profile>? team) => team?.Find(player => player.HasMembership == true) ?? team?.FirstOrDefault();

    static int Humans(List<Profile>? team) => team?.Count(player => player.IsAi == false) ?? 0;
}
