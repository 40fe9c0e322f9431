/*
 * Describes the shape of the names, texts and display values in the tuning document, with one
 * dictionary for each section, keyed like the section's entries. A parameter with a default value
 * may be left out of an entry. ContentCheck reads some of the same keys straight from the JSON,
 * such as an item's `statsDescription`, so renaming one here means changing it there too.
 */
namespace Quorvale.Server;

// The parts of the tuning document that only the client reads. The server uses none of them, but knows a mistyped key by this list.
sealed record ClientTuning(
    GameLook Game,
    Dictionary<string, UnitLook> Units,
    Dictionary<string, LegendSpellLook> LegendSpells,
    Dictionary<string, ItemLook> Items,
    Dictionary<string, EffectLook> Effects,
    Dictionary<string, ProjectileLook> Projectiles,
    Dictionary<string, CommanderSpellLook> CommanderSpells,
    Dictionary<string, Words> Attributes,
    Dictionary<string, StatLook> Stats,
    Dictionary<string, Words> Masteries,
    Dictionary<string, MasteryLevelLook> MasteryLevels,
    Dictionary<string, BuildingLook> Buildings,
    Dictionary<string, RewardLook> Rewards,
    CurrencyLook Currency
);

sealed record Words(string Name, string Description);

sealed record GameLook(float JoystickClientUpdatesPerSecond);

sealed record UnitLook(string Description, float Scale, float WalkAnimationModifier, Recommendations? Items = null);

/// <summary>
/// Each name has to be a key of the `items` section, which CheckUnit verifies.
/// </summary>
sealed record Recommendations(List<string> Best);

// A spell of a unit's own.
sealed record SpellLook(
    string Name,
    string Description,
    string? Animation = null,
    float AnimationSpeed = 1,
    bool LoopAnimation = true,
    float LeapSpeed = 0,
    string? Indicator = null
);

sealed record LegendSpellLook(int Id, string Name, string Description, string? Indicator = null);

/// <summary>
/// `StatsDescription` has to contain the number of each stat that the item gives, or CheckItem
/// reports it.
/// </summary>
sealed record ItemLook(string Description, string StatsDescription, string Category, string Prefab);

/// <summary>
/// `ShowOnLegend` is either true or left out: CheckEffect reports an entry that spells out false.
/// </summary>
sealed record EffectLook(string Name, string Description, bool ShowCooldownInClient, bool ShowOnLegend = false);

sealed record ProjectileLook(float DestroyAfter = 0, float Range = 0);

sealed record CommanderSpellLook(string Title, string Description, int CommandPoints);

sealed record StatLook(string Name, int DecimalPlaces);

sealed record MasteryLevelLook(string Name);

sealed record BuildingLook(string Title, string Description);

sealed record RewardLook(string Rarity);

sealed record CurrencyLook(Dictionary<string, CoinPackLook> Transactions);

sealed record CoinPackLook(string Title, string Icon);
