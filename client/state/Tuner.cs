/*
 * Holds the tuning document and answers lookups in it by section, entry and parameter. `Load`, or
 * `TryLoad` for text from a server, has to succeed first: it replaces the document and then fills
 * the maps from ids and prefabs to names. The getters go through `Section`, which throws as long
 * as there is no document, while a wrong name further down only yields a missing value. Lookups by
 * id first turn the id into a name with those maps.
 */
using System.Text.Json;

// The game's tuning tables, as the REST server sends them. A missing entry reads as `Json.Nothing`, whose number is 0.
public static class Tuner
{
    // The whole document; `Load` replaces it.
    public static Json data = Json.Nothing;

    /// <summary>
    /// Set after the maps are built, so whoever sees true can use both the tables and the maps. A
    /// later document that is refused leaves it true.
    /// </summary>
    public static bool isLoaded;

    /// <summary>
    /// A parsed JSON null, kept apart from `Json.Nothing` so that `GetUnitParameter` can tell a
    /// known unit without the parameter from an unknown unit.
    /// </summary>
    static readonly Json empty = Json.Parse("null");

    // Names by the ids that the game server sends, and units by their model. Entries from earlier documents are kept.
    public static readonly Dictionary<int, string> projectileIdToNameMap = [];
    public static readonly Dictionary<int, string> legendSpellIdToNameMap = [];
    public static readonly Dictionary<int, string> itemIdToNameMap = [];
    public static readonly Dictionary<int, string> statusEffectIdToNameMap = [];
    public static readonly Dictionary<string, string> unitPrefabToUnitMap = [];

    public static void Load(string document)
    {
        var tables = Json.Parse(document);
        // Text such as `[]` is valid JSON but is refused here. The throw comes before the
        // assignment, so the earlier tables stay in place.
        data = tables.Kind == JsonValueKind.Object ? tables : throw new JsonException("they are no object");
        // Has to follow the assignment, because the maps are read from `data` through `Section`.
        BuildMaps();
        isLoaded = true;
    }

    // For what a server sends. Unreadable tables change nothing.
    public static bool TryLoad(string document)
    {
        // Only a `JsonException` turns into false; any other exception reaches the caller.
        try
        {
            Load(document);
            return true;
        }
        catch (JsonException error)
        {
            Log.WarnOnce($"The server's tables cannot be read: {error.Message}");
            return false;
        }
    }

    /// <summary>
    /// Throws only when no document is loaded. A section that the document lacks comes back as a
    /// missing value, and so does what is looked up in it.
    /// </summary>
    public static Json Section(string name) => data.Exists ? data[name] : throw new InvalidOperationException("No tuner file present");

    // Returns an empty value for a parameter that the unit lacks, and `Json.Nothing` for an unknown unit.
    public static Json GetUnitParameter(string unit, string parameter)
    {
        // An unknown unit is logged by `Unit` and falls through to the second branch, where
        // indexing the missing value gives `Json.Nothing`.
        var known = Unit(unit);
        return known.Exists && !known.Has(parameter) ? empty : known[parameter];
    }

    public static bool HasUnitParameter(string unit, string parameter) => Unit(unit).Has(parameter);

    /// <summary>
    /// Spells lie directly under their unit by name, while the unit's "spells" entry lists names by
    /// slot. `GetUnitSpellNameFromId` turns a slot into the name needed here. Unlike
    /// `GetUnitParameter`, this logs nothing for an unknown unit.
    /// </summary>
    public static Json GetUnitSpellParameter(string unit, string spell, string parameter) => Section("units")[unit][spell][parameter];

    public static bool HasUnitSpellParameter(string unit, string spell, string parameter) => Section("units")[unit][spell].Has(parameter);

    // The spell in a slot; empty if the unit has no such slot.
    public static string GetUnitSpellNameFromId(string unit, int id) => Section("units")[unit]["spells"][id].Text ?? "";

    public static Json GetAttributeParameter(string stat, string parameter) => Section("attributes")[stat][parameter];

    public static bool HasAttributeParameter(string stat, string parameter) => Section("attributes")[stat].Has(parameter);

    public static Json GetStatParameter(string stat, string parameter) => Section("stats")[stat][parameter];

    public static bool HasStatParameter(string stat, string parameter) => Section("stats")[stat].Has(parameter);

    /// <summary>
    /// This section has no entries in between: the parameter is looked up directly in it.
    /// </summary>
    public static Json GetGameParameter(string parameter) => Section("game")[parameter];

    public static Json GetItemParameter(string item, string parameter) => Section("items")[item][parameter];

    public static bool HasItemParameter(string item, string parameter) => Section("items")[item].Has(parameter);

    public static Json GetStatusEffectParameter(string effect, string parameter) => Section("effects")[effect][parameter];

    public static bool HasStatusEffectParameter(string effect, string parameter) => Section("effects")[effect].Has(parameter);

    public static Json GetCommanderSpellParameter(string spell, string parameter) => Section("commanderSpells")[spell][parameter];

    public static Json GetProjectileParameter(string projectile, string parameter) => Section("projectiles")[projectile][parameter];

    public static bool HasProjectileParameter(string projectile, string parameter) => Section("projectiles")[projectile].Has(parameter);

    /// <summary>
    /// An id that the map lacks does not throw here; the lookup goes on with a fallback name.
    /// </summary>
    public static Json GetProjectileParameterFromId(int id, string parameter) =>
        GetProjectileParameter(projectileIdToNameMap.GetValueOrDefault(id, ""), parameter);

    public static Json GetLegendSpellParameter(string legendSpell, string parameter) => Section("legendSpells")[legendSpell][parameter];

    public static bool HasLegendSpellParameter(string legendSpell, string parameter) => Section("legendSpells")[legendSpell].Has(parameter);

    public static Json GetLegendSpellParameterFromId(int id, string parameter) =>
        GetLegendSpellParameter(legendSpellIdToNameMap.GetValueOrDefault(id, ""), parameter);

    public static bool HasLegendSpellParameterFromId(int id, string parameter) =>
        HasLegendSpellParameter(legendSpellIdToNameMap.GetValueOrDefault(id, ""), parameter);

    public static Json GetRewardRarity(string rewardType, string parameter) => Section("rewards")[rewardType][parameter];

    // Removes literal "\n" sequences and all other backslashes from a text of the tables.
    public static string UnEscapeString(string text) => text.Replace(@"\n", "").Replace(@"\", "");

    public static void BuildMaps()
    {
        // Fractions are cut off for the first two sections and rounded for the other two: an id of
        // 2.7 becomes 2 here, but 3 for items and effects.
        MapIds("projectiles", projectileIdToNameMap, MathF.Truncate);
        MapIds("legendSpells", legendSpellIdToNameMap, MathF.Truncate);
        MapIds("items", itemIdToNameMap, MathF.Round);
        MapIds("effects", statusEffectIdToNameMap, MathF.Round);
        var units = Section("units");
        foreach (string unit in units.Keys)
            if (units[unit]["prefab"].Text is { } prefab)
            {
                // Units without a prefab text are skipped. If two units share a prefab, the later
                // one in the document wins.
                unitPrefabToUnitMap[prefab] = unit;
                if (prefab == "KnightBoy") // the same unit in its ultimate form
                    unitPrefabToUnitMap["FighterUltimate"] = unit;
            }
    }

    /// <summary>
    /// Entries without an id are left out, since their number would read as 0 and they would take
    /// the place of a real id 0. When two ids become the same whole number, the later name replaces
    /// the earlier.
    /// </summary>
    static void MapIds(string section, Dictionary<int, string> names, Func<float, float> toWhole)
    {
        var entries = Section(section);
        foreach (string name in entries.Keys)
            if (entries[name]["id"] is { Exists: true } id)
                names[(int)toWhole(id.Number)] = name;
    }

    static Json Unit(string name)
    {
        // A missing unit is only logged and still returned, so callers must be able to handle a
        // value that does not exist.
        var unit = Section("units")[name];
        if (!unit.Exists)
            Log.WarnOnce($"Unit {name} not found in tuner file");
        return unit;
    }
}
