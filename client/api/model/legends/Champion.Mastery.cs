/*
 * Works out how far a legend has come in a mastery, and the title it earns. A mastery names some
 * attributes in the tuning tables, and the legend's best one among them decides its level.
 * `HasMastery` compares that level with the minimum of a mastery level, while
 * `GetLegendNameWithTitle` goes the other way, from the best attribute to a mastery and the
 * highest title reached. The legend's `Stats` must not be null.
 */
namespace Quorvale.Api.Model;

// Masteries: a legend's most trained attribute gives it a title.
public partial class Champion
{
    public static int LegendLevelInMastery(Champion legend, string mastery) => LevelIn(AttributesOf(mastery), legend);

    // Whether the legend can use the spells that require this level in the mastery.
    public static bool HasMastery(Champion legend, string mastery, string masteryLevel) =>
        HasMastery(legend, AttributesOf(mastery), GetMasteryLevelFromId(masteryLevel));

    /// <summary>
    /// The 1 that an untrained attribute counts for is taken off first: a `Current` of 0.31 gives
    /// 31, then 30, which meets a minimum of 30 but not 31.
    /// </summary>
    public static bool HasMastery(Champion legend, IEnumerable<string> attributes, int level) => LevelIn(attributes, legend) - 1 >= level;

    // That of the best attribute, in which an untrained one counts as 1.
    static int LevelIn(IEnumerable<string> attributes, Champion legend)
    {
        // If the legend has none of these attributes, the maximum is null and the level 0, one
        // below untrained.
        double best = legend.Stats!.Where(stat => attributes.Contains(stat.Name)).Max(stat => stat.Current) ?? 0;
        return (int)MathF.Round((float)best * 100);
    }

    static IEnumerable<string> AttributesOf(string mastery)
    {
        // An unknown mastery throws at once, before any legend is looked at.
        var wanted = Tuner.Section("masteries")[mastery];
        if (!wanted.Exists)
            throw new KeyNotFoundException($"The tuning tables have no mastery \"{mastery}\"");
        return wanted["attributes"].Items.Select(attribute => attribute.Text!);
    }

    public static string GetLegendNameWithTitle(Champion legend)
    {
        var attributes = Tuner.Section("attributes");
        var best = Best(legend.Stats!.Where(stat => attributes.Has(stat.Name!)));
        // If several masteries list the attribute, the last one in the tables gives the title.
        var mastery = Tuner.Section("masteries").Items.LastOrDefault(mastery => HasAttribute(mastery, best?.Name));
        // Unlike in `HasMastery`, no 1 is taken off: a `Current` of 0.3 gives 30.
        int level = (int)MathF.Round((float)((best?.Current ?? 0) * 100));
        return $"{legend.Name} {GetMasteryTitle(mastery?["name"].Text, level)}";
    }

    // What the legend has trained most.
    public static ChampionStats? Best(IEnumerable<ChampionStats> stats)
    {
        // The first attribute is taken even if its `Current` is null. Later ones must be strictly
        // greater, so the earliest wins a tie.
        ChampionStats? best = null;
        foreach (var stat in stats)
            if (best == null || stat.Current > (best.Current ?? 0))
                best = stat;
        return best;
    }

    // The highest title that the level has reached.
    public static string GetMasteryTitle(string? masteryName, int level)
    {
        var levels = Tuner.Section("masteryLevels");
        string reached = "";
        float highest = 0;
        foreach (string key in levels.Keys)
        {
            float min = levels[key]["min"].Number;
            // The keys may come in any order, since the largest minimum not above `level` wins.
            // With minimums 50, 0 and 20, level 30 picks 20. Of equal minimums, the later key
            // wins.
            if (min >= highest && min <= level)
            {
                reached = key;
                highest = min;
            }
        }
        return GetMasteryTitle(masteryName, reached);
    }

    /// <summary>
    /// Empty if the tables lack the level or the mastery has no name, so that no half title is
    /// shown.
    /// </summary>
    public static string GetMasteryTitle(string? masteryName, string masteryLevel)
    {
        var level = Tuner.Section("masteryLevels")[masteryLevel];
        return level.Exists && !string.IsNullOrEmpty(masteryName) ? $"{level["name"].Text} {masteryName}" : "";
    }

    public static string GetMasteryNameFromId(string mastery)
    {
        Log.Debug("Get mastery name: " + mastery);
        return Tuner.Section("masteries")[mastery]["name"].Text ?? "";
    }

    public static int GetMasteryLevelFromId(string masteryLevel) => (int)Tuner.Section("masteryLevels")[masteryLevel]["min"].Number;

    static bool HasAttribute(Json mastery, string? attribute) => mastery["attributes"].Items.Any(item => item.Text == attribute);
}
