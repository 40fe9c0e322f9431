/*
 * Turns the tuning JSON into tables that are looked up by name, and completes them for use in
 * battle. `Read` is the way in: it deserializes through the generated `BattleRulesJson`, then
 * `Link` fills in what the JSON gives only indirectly, such as each entry's own key and each
 * unit's spells. `CheckCampsOf` needs a finished object and a map, so it is a separate call. Bad
 * tables or a mismatch with the map come out as `InvalidDataException`.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

// The parts of the tuning document that a battle uses.
sealed class BattleRules
{
    public required GameRules Game { get; init; }
    public required Dictionary<string, UnitRules> Units { get; init; }
    public required Dictionary<string, ItemRules> Items { get; init; }
    public required Dictionary<EffectKind, EffectRules> Effects { get; init; }
    public required Dictionary<string, ProjectileRules> Projectiles { get; init; }
    public required Dictionary<string, SpellRules> LegendSpells { get; init; }
    public required Dictionary<string, CommanderSpellRules> CommanderSpells { get; init; }
    public required Dictionary<string, AttributeRules> Attributes { get; init; }

    [JsonPropertyName("stats")]
    public required Dictionary<Stat, StatRules> TrainableStats { get; init; }

    public static BattleRules Read(string tuning)
    {
        // `Link` runs inside the try too, so a unit that lists an undefined spell is reported like
        // malformed JSON.
        try
        {
            var rules = JsonSerializer.Deserialize(tuning, BattleRulesJson.Default.BattleRules)!;
            rules.Link();
            return rules;
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or ArgumentException)
        {
            throw new InvalidDataException($"tuning.json: {error.Message}");
        }
    }

    // What a legend's trained attributes add to its stats (see `AttributeLevel.Gain`).
    public Stats Trained(IEnumerable<(string Attribute, float Gain)> attributes)
    {
        // Amounts times gains are summed first, and percentage stats are divided once at the end.
        // An attribute that adds 2 to such a stat, with a gain of 3, gives 6 and then 0.06. An
        // unknown attribute throws `KeyNotFoundException`.
        var stats = new Stats();
        foreach (var (attribute, gain) in attributes)
            stats.Add(Attributes[attribute].Stats, gain);
        foreach (var (stat, trained) in TrainableStats)
            if (trained.IsTrainedByPercentage)
                stats[stat] /= 100;
        return stats;
    }

    /// <summary>
    /// Searches the values, as the table is keyed by name and not by id. The result is null if no
    /// item has the id.
    /// </summary>
    public ItemRules? Item(int id) => Items.Values.FirstOrDefault(item => item.Id == id);

    // The map and the tables are edited apart.
    public void CheckCampsOf(BattleMap map)
    {
        foreach (string camp in map.Objects.Where(spot => spot.Name == "Camp").Select(spot => spot.Modifier))
            if (!Game.Camps.ContainsKey(camp))
                throw new InvalidDataException($"tuning.json: game.camps.{camp}: is missing, but the map has such a camp");
    }

    void Link()
    {
        foreach (var (key, item) in Items)
            item.Key = key;
        // The enum name becomes the table's spelling, so `RockGiantTotem` gets the key
        // "rockGiantTotem".
        foreach (var (kind, effect) in Effects)
            effect.Key = JsonNamingPolicy.CamelCase.ConvertName(kind.ToString());
        foreach (var (key, spell) in LegendSpells)
            spell.Key = key;
        foreach (var (key, unit) in Units)
        {
            unit.Key = key;
            // A unit's spells are JSON properties beside its ordinary ones, so they land in
            // `Others` and are deserialized only here. The array keeps the order of `SpellNames`,
            // which lets the next loop match the two by index.
            unit.Spells = [.. unit.SpellNames.Select(name => unit.Others[name].Deserialize(BattleRulesJson.Default.SpellRules)!)];
            for (int i = 0; i < unit.Spells.Length; i++)
                unit.Spells[i].Key = unit.SpellNames[i];
        }
        if (Game.EllipseRatio != Ellipse.Ratio)
            throw new JsonException($"game: ellipseRatio must be {Ellipse.Ratio}, as the battle is fought with that");
    }
}

// `Speed` is in units per second, except for the rocket, where it is the flight time in seconds.
sealed record ProjectileRules(int Id, string Prefab, float Speed)
{
    /// <summary>
    /// A distance of 12 at speed 8 takes 1.5 seconds, while the rocket takes equally long over any
    /// distance.
    /// </summary>
    public float FlightOver(float distance) => Prefab == "cannonRocket" ? Speed : distance / Speed;
}

// What a trained attribute adds to which stats.
sealed record AttributeRules(Stats Stats);

sealed record StatRules(bool IsTrainedByPercentage = false);

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true,
    UseStringEnumConverter = true
)]
[JsonSerializable(typeof(BattleRules))]
[JsonSerializable(typeof(Dictionary<Stat, float>))]
sealed partial class BattleRulesJson : JsonSerializerContext;
