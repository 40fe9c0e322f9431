using System.Globalization;
using System.Text.Json;

// The languages of the game and the player's choice among them.
static class Languages
{
    static readonly string Preference = Preferences.Share("language");

    // `Thousands` and `Decimals` are the separators in numbers, `Day` is the short form of a date.
    sealed record Language(string Name, string Code, string Thousands, string Decimals, string Day)
    {
        public NumberFormatInfo Numbers { get; } = new() { NumberGroupSeparator = Thousands, NumberDecimalSeparator = Decimals };
    }

    static readonly Language[] all =
    [
        new("English", "en", ",", ".", "dd/MM/yyyy"),
        new("Deutsch", "de", ".", ",", "dd.MM.yyyy"),
        new("Español", "es", ".", ",", "dd/MM/yyyy"),
        new("Français", "fr", "\u00A0", ",", "dd/MM/yyyy"),
        new("Português", "pt", ".", ",", "dd/MM/yyyy"),
        new("Polski", "pl", "\u00A0", ",", "dd.MM.yyyy"),
    ];

    // A term that stands twice in a file would lose a translation.
    static readonly JsonSerializerOptions strict = new() { AllowDuplicateProperties = false };

    static string? current;
    static Dictionary<string, string>? texts;
    static Language? chosen;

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
            chosen = null;
        }
    }

    public static bool IsEnglish => Chosen == all[0];

    /// <summary>How the player's language writes numbers.</summary>
    public static NumberFormatInfo Numbers => Chosen.Numbers;

    /// <summary>The short form of a date in the player's language.</summary>
    public static string DayFormat => Chosen.Day;

    static Language Chosen => chosen ??= all.FirstOrDefault(language => language.Name == Current, all[0]);

    public static string? Translate(string key) => (texts ??= Read()).GetValueOrDefault(key);

    // Every term with its translations by language code, as the files have them.
    internal static IEnumerable<KeyValuePair<string, Dictionary<string, string>>> ReadAll() =>
        Resources
            .List("texts")
            .SelectMany(file =>
                Resources.Read(file, text => JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(text, strict)!)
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
