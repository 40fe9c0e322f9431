namespace Quorvale.Battlefield;

sealed class SidePlan
{
    public required List<CommanderPlan> Commanders { get; init; }
    public required List<LegendPlan> Legends { get; init; }
    public List<string> CommanderSpells { get; init; } = [];
    public Skill Skill { get; init; } = Skill.Good;

    // Goblins hold this side: weaker towers, goblins for creeps.
    public bool IsGoblin { get; init; }

    // Multipliers for health and damage.
    public float TowerFactor { get; init; } = 1;
    public float CreepFactor { get; init; } = 1;
    public float UpgradedCreepFactor { get; init; } = 1;

    public float LegendHealthFactor { get; init; } = 1;
    public float LegendDamageFactor { get; init; } = 1;
}
