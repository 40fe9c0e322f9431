namespace Quorvale.Battlefield;

// The tuning document's section "game": values that apply to all units.
sealed class GameRules
{
    public float EllipseRatio { get; init; }
    public float TeleportChannelingTime { get; init; }
    public float JoystickServerInterpolationTime { get; init; }
    public int MaxLevel { get; init; }
    public required float[] LevelExperience { get; init; }
    public float ExperienceRange { get; init; }
    public int InventorySlots { get; init; }
    public float SellShare { get; init; }
    public float StartGold { get; init; }
    public float GoldPerSecond { get; init; }
    public float NearGoldShare { get; init; }
    public float KillGold { get; init; }
    public float KillGoldPerLevel { get; init; }
    public float KillExperience { get; init; }
    public float KillExperiencePerLevel { get; init; }
    public float AssistShare { get; init; }
    public float AssistTime { get; init; }
    public float CriticalDamage { get; init; }
    public float MaxCooldown { get; init; }
    public float MaxSlow { get; init; }
    public float RespawnTime { get; init; }
    public float RespawnTimePerLevel { get; init; }
    public float RespawnTimePerMinute { get; init; }
    public float BaseRegenerationShare { get; init; }
    public float BaseRadius { get; init; }
    public float FirstWave { get; init; }
    public float WaveEvery { get; init; }
    public required string[] Wave { get; init; }
    public int BigEvery { get; init; }

    // For each kind of camp, the monster groups that may spawn there.
    public required Dictionary<string, string[][]> Camps { get; init; }
    public float CampFirst { get; init; }
    public float CampEvery { get; init; }
    public float CrabFirst { get; init; }
    public float CrabEvery { get; init; }
    public float DragonFirst { get; init; }
    public float DragonEvery { get; init; }

    public float CrumbleFrom { get; init; }
    public float CrumblePerMinute { get; init; }

    // Each is a pair: duration in seconds, and amount.
    public required float[] DragonRage { get; init; }
    public required float[] CrabRegeneration { get; init; }
}
