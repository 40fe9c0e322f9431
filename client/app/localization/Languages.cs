using System.Text.Json;

// The languages of the game with a file of translations each, and the player's choice among them.
static class Languages
{
    const string Preference = "language";

    static readonly (string Name, string File)[] all =
    [
        ("English", "english"),
        ("Deutsch", "german"),
        ("Español", "spanish"),
        ("Français", "french"),
        ("Português", "portuguese"),
        ("Polski", "polish"),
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

    static Dictionary<string, string> Read()
    {
        string file = all.FirstOrDefault(language => language.Name == Current, all[0]).File;
        return Resources.Read($"texts/{file}.json", text => JsonSerializer.Deserialize<Dictionary<string, string>>(text)!);
    }
}
