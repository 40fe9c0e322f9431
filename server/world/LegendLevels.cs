using Quorvale.Api.Model;

namespace Quorvale.Server;

// The training levels of a legend's attributes. A value of 0.01 is level 0, and each level adds 0.01.
static class LegendLevels
{
    const double Step = 0.01;
    const int Highest = 100;

    public static ChampionStats Untrained(string attribute) =>
        new()
        {
            Name = attribute,
            Current = Step,
            MinTrainable = Step,
            MaxTrainable = (Highest + 1) * Step,
        };

    public static ChampionStats? Attribute(this Champion legend, string name) => legend.Stats!.Find(stat => stat.Name == name);

    public static int AllLevels(this Champion legend) => legend.Stats!.Sum(Level);

    // Updates the power level, by which the client sorts its lists of legends.
    public static void Rate(this Champion legend) => legend.PowerLevel = legend.AllLevels();

    public static int Level(this ChampionStats attribute) => (int)Math.Round(attribute.Current!.Value / Step) - 1;

    // Not by `MaxTrainable`, which is a level too low in older stored accounts.
    public static bool IsMaxed(this ChampionStats attribute) => attribute.Level() >= Highest;

    public static void Learn(this ChampionStats attribute, int levels = 1) =>
        attribute.Current = Math.Round(attribute.Current!.Value + levels * Step, 2);
}
