using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

// One kind of unit.
sealed class UnitRules
{
    [JsonIgnore]
    public string Key { get; set; } = "";

    public required string Name { get; set; }
    public required string Prefab { get; set; }

    // The class that is sent to the client, if it differs from `Key`.
    public string? Class { get; set; }
    public required int IsChampion { get; set; }
    public required float BodyRadius { get; set; }
    public required float AttackRange { get; set; }
    public required float AttackStrikeTime { get; set; }
    public float AttackPowerRatio { get; set; }
    public string? Projectile { get; set; }
    public required Stats Base { get; set; }
    public Stats? PerLevel { get; set; }
    public Stats? PerMinute { get; set; }
    public float Gold { get; set; }
    public float Experience { get; set; }

    // The damage multipliers for successive hits on the same target.
    public float[] Heat { get; set; } = [1];
    public float TimeTillAutomaticallyWillBeCaptured { get; set; }
    public ShoppingList? Items { get; set; }

    [JsonPropertyName("spells")]
    public string[] SpellNames { get; set; } = [];

    // The remaining JSON properties; each spell is stored here under its own name.
    [JsonExtensionData]
    public Dictionary<string, JsonElement> Others { get; set; } = [];

    [JsonIgnore]
    public SpellRules[] Spells { get; set; } = [];
}

// What computer players buy, in this order.
sealed record ShoppingList(string[] Build);
