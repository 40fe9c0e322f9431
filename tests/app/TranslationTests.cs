using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class TranslationTests
{
    // What is translated when it is shown, perhaps by a key of its own. A reason may follow a colon.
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

    // What the tables say of buildings and campaigns reaches the player through the same files.
    [Fact]
    public void All_languages_have_the_same_terms_and_those_of_the_tables()
    {
        var tables = Path.Combine(Sources(), "server", "content");
        var buildings = Json.Parse(File.ReadAllText(Path.Combine(tables, "tuning.json")))["buildings"];
        var levels = Json.Parse(File.ReadAllText(Path.Combine(tables, "levels.json")))["levels"].Items;
        var described = buildings
            .Keys.Select(building => buildings[building])
            .Concat(levels.Where(level => level["versionedLevelId"].Text!.StartsWith("level")));
        var terms = Resources
            .ReadJson("texts/english.json")
            .Keys.Concat(described.SelectMany(thing => new[] { thing["title"].Text!, thing["description"].Text! }));
        Assert.All(Resources.List("texts"), file => Assert.Equal([], terms.Except(Resources.ReadJson(file).Keys)));
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
