namespace Quorvale.Battlefield;

// Who fights whom, and on what terms.
sealed class BattlePlan
{
    // Side 0 stands on the left.
    public required SidePlan[] Sides { get; init; }

    public bool IsSingleLane { get; init; }

    // For developers: they may change everything while it runs.
    public bool IsTrial { get; init; }

    // Of all legends at the beginning.
    public int StartLevel { get; init; } = 1;
    public float DeathTimeFactor { get; init; } = 1;
    public float DragonFactor { get; init; } = 1;
    public float CrabFactor { get; init; } = 1;
}

sealed class SidePlan
{
    public required List<CommanderPlan> Commanders { get; init; }
    public required List<LegendPlan> Legends { get; init; }
    public List<string> CommanderSpells { get; init; } = [];
    public Skill Skill { get; init; } = Skill.Good;

    // Goblins hold this side: weaker towers, goblins for creeps.
    public bool IsGoblin { get; init; }

    // On health and damage.
    public float TowerFactor { get; init; } = 1;
    public float CreepFactor { get; init; } = 1;
    public float UpgradedCreepFactor { get; init; } = 1;

    public float LegendHealthFactor { get; init; } = 1;
    public float LegendDamageFactor { get; init; } = 1;
}

sealed record CommanderPlan(string Key, string Name, bool IsHuman);

// `Class` is the legend's entry in the tables, `Lane` "top", "jun", "mid" or "bot".
sealed record LegendPlan(
    string Key,
    string Name,
    string Class,
    string Lane,
    int Commander = 0,
    string? LegendSpell = null,
    Stats? Training = null
);
