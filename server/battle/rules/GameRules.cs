/*
 * Plain values read from the tuning JSON and not changed afterwards. All are required, so a
 * document that lacks one fails to load instead of running with zero. Rewards, respawning, waves,
 * camps and crumbling each have their own group of values, and many work together as a base amount
 * plus an amount per level or minute.
 */
namespace Quorvale.Battlefield;

// The tuning document's section "game": values that apply to all units.
sealed class GameRules
{
    /// <summary>
    /// Must equal `Ellipse.Ratio` exactly, or `BattleRules.Read` rejects the document.
    /// </summary>
    public required float EllipseRatio { get; init; }
    public required float TeleportChannelingTime { get; init; }
    public required float JoystickServerInterpolationTime { get; init; }
    public required int MaxLevel { get; init; }
    public required float[] LevelExperience { get; init; }
    public required float ExperienceRange { get; init; }
    public required float StartGold { get; init; }
    public required float GoldPerSecond { get; init; }
    /// <summary>
    /// The part of a creep's gold that legends nearby split when no legend killed it.
    /// </summary>
    public required float NearGoldShare { get; init; }
    public required float KillGold { get; init; }
    public required float KillGoldPerLevel { get; init; }
    public required float KillExperience { get; init; }
    public required float KillExperiencePerLevel { get; init; }
    /// <summary>
    /// The part of the kill gold that all helpers split, not what each one gets.
    /// </summary>
    public required float AssistShare { get; init; }
    public required float AssistTime { get; init; }
    public required float CriticalDamage { get; init; }
    public required float MaxCooldown { get; init; }
    public required float MaxSlow { get; init; }
    public required float RespawnTime { get; init; }
    public required float RespawnTimePerLevel { get; init; }
    public required float RespawnTimePerMinute { get; init; }
    public required float BaseRegenerationShare { get; init; }
    public required float BaseRadius { get; init; }
    public required float FirstWave { get; init; }
    public required float WaveEvery { get; init; }
    public required string[] Wave { get; init; }
    public required int BigEvery { get; init; }

    // For each kind of camp, the monster groups that may spawn there.
    public required Dictionary<string, string[][]> Camps { get; init; }
    public required float CampFirst { get; init; }
    public required float CampEvery { get; init; }
    public required float CrabFirst { get; init; }
    public required float CrabEvery { get; init; }
    public required float DragonFirst { get; init; }
    public required float DragonEvery { get; init; }

    /// <summary>
    /// In seconds of battle time. `Buildings` shortens it for single-lane battles.
    /// </summary>
    public required float CrumbleFrom { get; init; }
    /// <summary>
    /// The base of a power whose exponent is the minutes since crumbling began: 1.5 makes blows
    /// 2.25 times as strong after two minutes.
    /// </summary>
    public required float CrumblePerMinute { get; init; }

    // Each is a pair: duration in seconds, and amount.
    public required float[] DragonRage { get; init; }
    public required float[] CrabRegeneration { get; init; }
}
