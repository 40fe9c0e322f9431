using Quorvale.Api.Model;

namespace Quorvale.Server;

// The trained attributes of the server's legends.
static class LegendLevels
{
    public static ChampionStats Untrained(string attribute) =>
        new()
        {
            Name = attribute,
            Current = AttributeLevel.Untrained.Current,
            MinTrainable = AttributeLevel.Untrained.Current,
            MaxTrainable = AttributeLevel.FullyTrained.Current,
        };

    public static ChampionStats? Attribute(this Champion legend, string name) => legend.Stats!.Find(stat => stat.Name == name);

    // Updates the power level, by which the client sorts its lists of legends.
    public static void Rate(this Champion legend) => legend.PowerLevel = Training.GetTrainingLevel(legend.Stats!);

    public static AttributeLevel Level(this ChampionStats attribute) => new(attribute.Current!.Value);

    public static void Learn(this ChampionStats attribute, int levels = 1) => attribute.Current = attribute.Level().Plus(levels).Current;
}
