namespace Quorvale.Battlefield;

// How well a computer player plays: its reaction time, its judgement and how often it misses a chance.
sealed record Skill
{
    // For a human player's legends while they are not steered: they play well, but leave the strategy to the player.
    public static readonly Skill Own = new() { FollowsCaptain = false };

    public static readonly Skill Easy = new()
    {
        Reaction = 0.6f,
        Misjudges = 0.3f,
        MissesLastHits = 0.35f,
        HoldsSpells = 0.35f,
        Kites = false,
        GroupsAfter = 300,
        ShopsAfter = 120,
    };

    public static readonly Skill Good = new();
    public static readonly Skill Hard = new()
    {
        Reaction = 0.25f,
        Misjudges = 0.03f,
        MissesLastHits = 0.02f,
        HoldsSpells = 0,
    };

    // Seconds between two decisions.
    public float Reaction { get; init; } = 0.4f;

    // How wrong it may be about who is stronger, as a share.
    public float Misjudges { get; init; } = 0.15f;

    // The probabilities of missing a last hit and of holding back a spell.
    public float MissesLastHits { get; init; } = 0.2f;
    public float HoldsSpells { get; init; } = 0.15f;

    public bool Kites { get; init; } = true;
    public bool FollowsCaptain { get; init; } = true;

    // Seconds before which it buys nothing, so that a beginner has time to find the shop.
    public float ShopsAfter { get; init; }

    // Seconds after which the legends leave their lanes and go together.
    public float GroupsAfter { get; init; } = 190;
}
