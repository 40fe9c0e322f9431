namespace Quorvale.Battlefield;

// The setup of a battle: its two sides and the level's modifiers.
sealed class BattlePlan
{
    // Side 0 stands on the left.
    public required SidePlan[] Sides { get; init; }

    public bool IsSingleLane { get; init; }

    // Whether the developers' commands are accepted (see `Cheats`).
    public bool AllowsCheats { get; init; }

    // The level at which all legends start.
    public int StartLevel { get; init; } = 1;
    public float DeathTimeFactor { get; init; } = 1;
    public float DragonFactor { get; init; } = 1;
    public float CrabFactor { get; init; } = 1;
}
