using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class TranslationTests
{
    /// What is translated when it is shown, perhaps by a key of its own.
    [GeneratedRegex(
        """(?:(?:Localize|ShowMessage|Texts\.\w+|Buttons\.(?:Main|Second|Danger|Confirm))\(\s*|\b(?:sub)?title = )"((?:[^"\\]|\\.)*)"(?:,\s*(?:keyOverride: )?"([^"]*)")?"""
    )]
    private static partial Regex Terms();

    [Theory]
    [InlineData("english")]
    [InlineData("german")]
    [InlineData("spanish")]
    [InlineData("french")]
    [InlineData("portuguese")]
    [InlineData("polish")]
    public void Every_term_of_the_client_is_translated(string language)
    {
        var texts = JsonSerializer.Deserialize<Dictionary<string, string>>(Resources.ReadText($"texts/{language}.json")!)!;
        var terms =
            from file in Directory.EnumerateFiles(Path.Combine(Sources(), "client"), "*.cs", SearchOption.AllDirectories)
            from Match match in Terms().Matches(File.ReadAllText(file))
            select Regex.Unescape(match.Groups[match.Groups[2].Success ? 2 : 1].Value);
        Assert.NotEmpty(terms);
        Assert.Empty(terms.Where(term => term != "" && !texts.ContainsKey(term)).Distinct());
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
