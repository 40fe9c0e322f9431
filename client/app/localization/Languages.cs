using System.Globalization;
using System.Text.Json;

// The languages of the game and the player's choice among them.
static class Languages
{
    static readonly string Preference = Preferences.Share("language");

    // The last two stand between thousands and before decimals.
    static readonly (string Name, string Code, string Thousands, string Decimals)[] all =
    [
        ("English", "en", ",", "."),
        ("Deutsch", "de", ".", ","),
        ("Español", "es", ".", ","),
        ("Français", "fr", "\u00A0", ","),
        ("Português", "pt", ".", ","),
        ("Polski", "pl", "\u00A0", ","),
    ];

    static string? current;
    static Dictionary<string, string>? texts;
    static NumberFormatInfo? numbers;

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
            numbers = null;
        }
    }

    /// <summary>How the player's language writes numbers.</summary>
    public static NumberFormatInfo Numbers =>
        numbers ??= new() { NumberGroupSeparator = Chosen.Thousands, NumberDecimalSeparator = Chosen.Decimals };

    static (string Name, string Code, string Thousands, string Decimals) Chosen =>
        all.FirstOrDefault(language => language.Name == Current, all[0]);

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
        string code = Chosen.Code;
        var found = new Dictionary<string, string>();
        foreach (var (term, translations) in ReadAll())
            found[term] = translations.GetValueOrDefault(code, term);
        return found;
    }
}
