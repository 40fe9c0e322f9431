/*
 * Carries a legend's name, spell, class and battle values, each in a nullable field of its own,
 * where `Champion` keeps its attributes in a list. It has no key, so it doesn't say which legend
 * it belongs to.
 */
namespace Quorvale.Api.Model;

// The editable fields of a legend.
public class ChampionUpdateData : ApiRecord
{
    public string? Name { get; set; }
    public string? LegendSpell { get; set; }
    public string? ChampionClass { get; set; }

    public double? AttackSpeed { get; set; }
    public double? Mana { get; set; }
    public double? ManaRegen { get; set; }
    public double? Armor { get; set; }
    public double? AbilityPower { get; set; }
    public double? AttackDamage { get; set; }
    public double? Health { get; set; }
    public double? MagicResist { get; set; }
    public double? Speed { get; set; }
}
