/*
 * Holds the lists of valid names and the helpers that the content checks are written with. In
 * notes which document is being checked, and Need puts that name into its message, so checks have
 * to run inside In. Known and Unique report through Need as well.
 */
using Engine;

namespace Quorvale.Server;

sealed partial class ContentCheck
{
    readonly List<string> legends =
    [
        .. files["tuning"]["units"].Keys.Where(unit => files["tuning"]["units"][unit]["isChampion"].Number == 1),
    ];
    readonly List<string> players = [.. files["players"]["players"].Items.Select(player => player["profile"]["key"].Text!)];
    readonly List<string> levels = KeysOf(files["levels"]["levels"], "versionedLevelId");
    readonly List<string> skins = KeysOf(files["skins"]["skins"], "key");
    readonly List<string> emotes = KeysOf(files["emotes"]["emotes"], "key");

    static List<string> KeysOf(Json records, string key) => [.. records.Items.Select(record => record[key].Text!)];

    /// <summary>
    /// Sets `file` before the check runs, or its messages would name the wrong document.
    /// </summary>
    void In(string name, Action check)
    {
        file = name;
        check();
    }

    void Need(bool isRight, string key, string reason)
    {
        if (!isRight)
            wrong.Add($"{file}.json: {key}: {reason}");
    }

    /// <summary>
    /// A null name, as from a missing value, is reported as unknown.
    /// </summary>
    void Known(string key, IEnumerable<string> names, IReadOnlyList<string> among)
    {
        foreach (string? name in names)
            Need(name != null && among.Contains(name), key, $"unknown \"{name}\"");
    }

    void Unique(string key, IEnumerable<string> values)
    {
        // Add returns false for a value already seen, so one used three times is reported twice.
        var seen = new HashSet<string>();
        foreach (string value in values)
            Need(seen.Add(value), key, $"\"{value}\" is used twice");
    }

    // Checks each entry in a section of the tuning document.
    void Each(string section, Action<string, Json> check)
    {
        foreach (string key in tuning[section].Keys)
            check($"{section}.{key}", tuning[section][key]);
    }
}
