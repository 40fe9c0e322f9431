using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class TranslationTests
{
    /// What is translated when it is shown, perhaps by a key of its own. A reason may follow a colon.
    [GeneratedRegex(
        """(?:(?:Refusal|Localize|ShowMessage|Texts\.\w+|Buttons\.(?:Main|Second|Danger|Confirm))\(\s*|\b(?:sub)?title = )"((?:[^"\\]|\\.)*?)(?:: )?"(?:,\s*(?:keyOverride: )?"([^"]*)")?"""
    )]
    private static partial Regex Terms();

    [Theory]
    [InlineData("english")]
    [InlineData("german")]
    [InlineData("spanish")]
    [InlineData("french")]
    [InlineData("portuguese")]
    [InlineData("polish")]
    public void Every_term_that_players_read_is_translated(string language)
    {
        var texts = JsonSerializer.Deserialize<Dictionary<string, string>>(Resources.ReadText($"texts/{language}.json")!)!;
        var terms =
            from folder in new[] { "client", "server" }
            from file in Directory.EnumerateFiles(Path.Combine(Sources(), folder), "*.cs", SearchOption.AllDirectories)
            from Match match in Terms().Matches(File.ReadAllText(file))
            select Regex.Unescape(match.Groups[match.Groups[2].Success ? 2 : 1].Value);
        Assert.NotEmpty(terms);
        Assert.Equal("", string.Join('\n', terms.Where(term => term.Any(char.IsLetter) && !texts.ContainsKey(term)).Distinct()));
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
