using System.Text.Json;

// The languages of the game and the player's choice among them.
static class Languages
{
    static readonly string Preference = Preferences.Share("language");

    static readonly (string Name, string Code)[] all =
    [
        ("English", "en"),
        ("Deutsch", "de"),
        ("Español", "es"),
        ("Français", "fr"),
        ("Português", "pt"),
        ("Polski", "pl"),
    ];

    static string? current;
    static Dictionary<string, string>? texts;

    public static IEnumerable<string> Names => all.Select(language => language.Name);

    public static string Current
    {
        get => current ??= Preferences.GetText(Preference, all[0].Name);
        set
        {
            current = value;
            Preferences.Set(Preference, value);
            Preferences.Save();
            texts = null;
        }
    }

    public static string? Translate(string key) => (texts ??= Read()).GetValueOrDefault(key);

    // Every term with its translations by language code, as the files have them.
    internal static IEnumerable<KeyValuePair<string, Dictionary<string, string>>> ReadAll() =>
        Resources
            .List("texts")
            .SelectMany(file =>
                Resources.Read(file, text => JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(text)!)
            );

    static Dictionary<string, string> Read()
    {
        string code = all.FirstOrDefault(language => language.Name == Current, all[0]).Code;
        var found = new Dictionary<string, string>();
        foreach (var (term, translations) in ReadAll())
            found[term] = translations.GetValueOrDefault(code, term);
        return found;
    }
}
