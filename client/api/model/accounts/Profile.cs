namespace Quorvale.Api.Model;

// A player's name, progress and currencies.
public class Profile : ApiRecord
{
    public const int ShortestUsername = 3,
        LongestUsername = 21;

    // How many legends a player may keep.
    public const int MostLegends = 12,
        MostLegendsOfMembers = 24;

    public string? Username { get; set; }
    public int? Level { get; set; }
    public int? Experience { get; set; }
    public int? ExperienceForLevelUp { get; set; }

    public int? Elo { get; set; }

    // The rating that players see.
    public int? TrueElo { get; set; }

    public string? Key { get; set; }

    public int? Gems { get; set; }
    public int? Coins { get; set; }
    public int? LegendTokens { get; set; }

    public bool? HasSetUsername { get; set; }

    // Null differs from false: only an explicit false counts as a human.
    public bool? IsAi { get; set; }

    public string? NewsReadDate { get; set; }
    public bool? IsAbleToAccessTesting { get; set; }
    public string? GameServerVersion { get; set; }

    public bool? HasMembership { get; set; }
    public bool? PermanentMember { get; set; }
    public bool? CanRedeemChicken { get; set; }

    // The region in which the player looks for matches.
    public string? Zone { get; set; }

    public int? Wins { get; set; }

    public static bool IsAllowedInUsername(char letter) => char.IsAsciiLetterOrDigit(letter);

    public static int GetMostLegends(Profile profile) => profile.HasMembership == true ? MostLegendsOfMembers : MostLegends;

    public static int GetLvlFromExperience(int experience) => (int)((MathF.Sqrt(1 + 4 * experience / 50f) - 1) * 0.5f);

    // The experience at which a level begins.
    public static int GetExperienceRequiredForLvl(int level) => 50 * level * (level + 1);
}
