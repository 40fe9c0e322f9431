/*
 * Checks the tuning document, from the rules of the game to units, items, effects and spells.
 * CheckTuning is the entry: it looks at whole sections itself and sends single entries through
 * Each to the method for their kind. Spells of units and legend spells meet in CheckSpell, which
 * passes their lists of effects to CheckUses. Mistakes are recorded through Need, Known and
 * Unique.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Engine;
using Quorvale.Battlefield;

namespace Quorvale.Server;

sealed partial class ContentCheck
{
    // Values of a spell that do nothing without the other.
    static readonly (string Key, string Other)[] pairs =
    [
        ("damage", "damageType"),
        ("damageType", "damage"),
        ("damagePerLevel", "damage"),
        ("attackRatio", "damage"),
        ("powerRatio", "damage"),
        ("healthRatio", "damage"),
        ("drains", "damage"),
        ("healPerLevel", "heal"),
        ("healPowerRatio", "heal"),
        ("shieldPerLevel", "shield"),
        ("shieldPowerRatio", "shield"),
        ("hits", "hitEvery"),
        ("hitEvery", "hits"),
        ("sweep", "hits"),
        ("moveSpeed", "move"),
        ("stopsAtFirst", "move"),
        ("push", "move"),
        ("knockUp", "foes"),
        ("summons", "lasts"),
    ];

    void CheckTuning()
    {
        // Ids need to differ only within their own section, so an item and an effect may share
        // one.
        foreach (string section in (string[])["items", "effects", "projectiles", "legendSpells"])
            Unique(section, tuning[section].Items.Select(entry => entry["id"].Number.ToString()));
        Unique("units", tuning["units"].Items.Select(unit => unit["prefab"].Text!));
        CheckGame(tuning["game"]);
        Known("units", FixedUnits.All, tuning["units"].Keys);
        Each("units", CheckUnit);
        Each("items", CheckItem);
        Known("items", ["boots"], tuning["items"].Keys);
        Complete<EffectKind>("effects");
        Complete<Stat>("stats");
        Each("effects", CheckEffect);
        Each("legendSpells", CheckLegendSpell);
        Each("commanderSpells", (key, spell) => CheckUses(key, spell["friends"]));
        Each("masteries", (key, mastery) => Known(key, mastery["attributes"].Texts(), tuning["attributes"].Keys));
        var trained = tuning["buildings"].Items.SelectMany(building => building["attributes"].Texts());
        // Sorting both sides makes the order irrelevant but keeps duplicates. An attribute without
        // a house fails, and so does one with two.
        Need(trained.Order().SequenceEqual(tuning["attributes"].Keys.Order()), "buildings", "each attribute needs one house to train in");
    }

    void CheckGame(Json game)
    {
        // Each kind in a wave needs a second unit for its upgraded form: a kind "x" requires both
        // "x" and "xUpgraded" among the units.
        Known("game.wave", game["wave"].Texts().SelectMany(kind => new[] { kind, kind + "Upgraded" }), tuning["units"].Keys);
        foreach (string camp in game["camps"].Keys)
            Known($"game.camps.{camp}", game["camps"][camp].Items.SelectMany(group => group.Texts()), tuning["units"].Keys);
        Need(
            game["levelExperience"].Items.Count == game["maxLevel"].Number,
            "game.levelExperience",
            "one value for each level up to maxLevel"
        );
        foreach (string gift in (string[])["dragonRage", "crabRegeneration"])
            Need(game[gift].Items.Count == 2, "game." + gift, "must be seconds and an amount");
    }

    void CheckUnit(string key, Json unit)
    {
        bool isLegend = unit["isChampion"].Number == 1;
        // Legends and other units need different keys, so `isChampion` picks the list.
        foreach (string needed in isLegend ? (string[])["perLevel", "items", "spells"] : ["gold", "experience"])
            Need(unit.Has(needed), key, $"{needed} is missing");
        Need(unit["base"]["health"].Number > 0, key, "has no health");
        // A unit with an attackRange of 0 passes without an attackSpeed.
        Need(unit["attackRange"].Number == 0 || unit["base"]["attackSpeed"].Number > 0, key, "has an attackRange, but no attackSpeed");
        Known(key, unit["projectile"].Texts(), tuning["projectiles"].Keys);
        // The list `spells` holds names of keys in the unit itself, where the loop below finds
        // each spell.
        Known(key, unit["spells"].Texts(), unit.Keys);
        Known(key, unit["items"]["best"].Texts().Concat(unit["items"]["build"].Texts()), tuning["items"].Keys);
        foreach (string spell in unit["spells"].Texts())
            CheckSpell($"{key}.{spell}", unit[spell]);
    }

    void CheckItem(string key, Json item)
    {
        Need(item.Has("stats") || item.Has("use"), key, "does nothing without stats or use");
        Known(key, item["requires"].Texts(), tuning["items"].Keys);
        // A part that is listed twice counts twice. Parts for 300 and 400 make 700, so the item
        // must cost more than 700; an equal price is reported too. Without parts the sum is 0, and
        // the item still needs a price above that.
        float parts = item["requires"].Texts().Sum(part => tuning["items"][part]["cost"].Number);
        Need(parts < item["cost"].Number, key, "cheaper than its parts");
        // Collects the numbers in the description. The invariant culture reads the point as a
        // decimal sign whatever the server's language, so "0.5" stays 0.5.
        float[] told =
        [
            .. Numbers.Matches(item["statsDescription"].Text!).Select(number => float.Parse(number.Value, CultureInfo.InvariantCulture)),
        ];
        // Covers the lasting stats and those from using the item. A stat of 0.25 counts as told by
        // "0.25" or by "25", while one of 30 needs "30". The small tolerance absorbs float
        // rounding.
        foreach (var stats in (Json[])[item["stats"], item["use"]["stats"]])
        foreach (string stat in stats.Keys)
            Need(IsTold(stats[stat].Number), key, $"statsDescription doesn't tell its {stat}");

        // Shares are told in per cent.
        bool IsTold(float value) => told.Any(number => MathF.Abs(number - value) < 0.001f || MathF.Abs(number - value * 100) < 0.001f);
    }

    /// <summary>
    /// Matches digits with an optional fraction, and leaves signs and per cent marks out.
    /// </summary>
    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex Numbers { get; }

    void CheckEffect(string key, Json effect) =>
        Need(
            !effect.Has("showOnLegend") || effect["showOnLegend"].IsTrue,
            key,
            "showOnLegend shows the icon even if it is false: leave it out"
        );

    /// <summary>
    /// A legend spell obeys the rules for each spell, and its requirements must also name an
    /// existing mastery and mastery level.
    /// </summary>
    void CheckLegendSpell(string key, Json spell)
    {
        CheckSpell(key, spell);
        Known(key, spell["requiredMastery"].Texts(), tuning["masteries"].Keys);
        Known(key, spell["requiredMasteryLevel"].Texts(), tuning["masteryLevels"].Keys);
    }

    void CheckSpell(string key, Json spell)
    {
        // Each pair works in one direction: `damagePerLevel` needs `damage`, but `damage` can do
        // without it. Where both need each other, as `hits` and `hitEvery` do, the table holds the
        // pair twice.
        foreach (var (given, other) in pairs)
            Need(!spell.Has(given) || spell.Has(other), key, $"{given} does nothing without {other}");
        foreach (string list in (string[])["foes", "friends", "self"])
            CheckUses(key, spell[list]);
        Known(key, spell["projectile"].Texts(), tuning["projectiles"].Keys);
        Known(key, spell["summons"].Texts(), tuning["units"].Keys);
    }

    void CheckUses(string key, Json effects)
    {
        foreach (var use in effects.Items)
        {
            // Letter case is ignored, so the document may write an effect's name in lower case.
            var kind = Enum.Parse<EffectKind>(use["effect"].Text!, ignoreCase: true);
            Need(use.Has("amount") || Effects.WorksWithoutAmount(kind), key, $"{use["effect"].Text} does nothing without an amount");
        }
    }

    // Each word that the battle knows needs its entry.
    void Complete<T>(string section)
        where T : struct, Enum
    {
        // Goes from the enum to the document, ignoring case. A new member of the enum is reported
        // until it has its entry, while an entry without a member is not noticed here.
        foreach (var word in Enum.GetValues<T>())
            Need(
                tuning[section].Keys.Contains(word.ToString(), StringComparer.OrdinalIgnoreCase),
                section,
                $"{typeof(T).Name}.{word} is missing"
            );
    }
}
