/*
 * Describes what the shop sells: an item's price, the items it requires, its stats and, for a
 * consumable, its use.
 */
using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

sealed class ItemRules
{
    /// <summary>
    /// Not read from the JSON entry, as `BattleRules.Link` copies it from the table's key.
    /// </summary>
    [JsonIgnore]
    public string Key { get; set; } = "";

    public required int Id { get; set; }
    public required string Name { get; set; }
    public required int Cost { get; set; }
    public string[] Requires { get; set; } = [];
    public Stats? Stats { get; set; }
    public ItemUse? Use { get; set; }
}

// What a consumable does, and when the legend uses it automatically.
sealed record ItemUse(UseMoment When, float Time, float Heal = 0, float Mana = 0, float Health = 0, Stats? Stats = null);

enum UseMoment
{
    Hurt,
    Tired,
    Resting,
    Leaving,
    Fight,
    Fall,
}
