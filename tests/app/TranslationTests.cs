using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class TranslationTests
{
    // What is translated when it is shown, perhaps by a key of its own. A reason may follow a colon.
    [GeneratedRegex(
        """(?:(?:Refusal|Localize|ShowMessage|Texts\.\w+|Buttons\.(?:Main|Second|Danger|Confirm))\(\s*|\b(?:sub)?title = )"((?:[^"\\]|\\.)*?)(?:: )?"(?:,\s*(?:keyOverride: )?"([^"]*)")?"""
    )]
    private static partial Regex Terms();

    readonly ILookup<string, Dictionary<string, string>> texts = Languages.ReadAll().ToLookup(entry => entry.Key, entry => entry.Value);

    [Fact]
    public void Every_term_stands_once_and_in_all_languages()
    {
        string[] codes = ["de", "es", "fr", "pt", "pl"];
        var faulty = texts.Where(entries => entries.Count() > 1 || !codes.All(entries.First().ContainsKey));
        Assert.Equal("", string.Join('\n', faulty.Select(entries => entries.Key)));
    }

    [Fact]
    public void Every_term_that_players_read_is_translated()
    {
        var terms =
            from folder in new[] { "client", "server" }
            from file in Directory.EnumerateFiles(Path.Combine(Sources(), folder), "*.cs", SearchOption.AllDirectories)
            from Match match in Terms().Matches(File.ReadAllText(file))
            select Regex.Unescape(match.Groups[match.Groups[2].Success ? 2 : 1].Value);
        Assert.NotEmpty(terms);
        Assert.Equal("", string.Join('\n', terms.Where(term => term.Any(char.IsLetter) && !texts.Contains(term)).Distinct()));
    }

    // What the tables say of buildings and campaigns, and the news, reach the player through the same files.
    [Fact]
    public void The_terms_of_the_tables_are_translated()
    {
        var tables = Path.Combine(Sources(), "server", "content");
        var buildings = Json.Parse(File.ReadAllText(Path.Combine(tables, "tuning.json")))["buildings"];
        var levels = Json.Parse(File.ReadAllText(Path.Combine(tables, "levels.json")))["levels"].Items;
        var described = buildings
            .Keys.Select(building => buildings[building])
            .Concat(levels.Where(level => level["versionedLevelId"].Text!.StartsWith("level")));
        var news = Json.Parse(File.ReadAllText(Path.Combine(tables, "news.json")))["news"].Items;
        var terms = described
            .SelectMany(thing => new[] { thing["title"].Text!, thing["description"].Text! })
            .Concat(news.SelectMany(story => new[] { story["title"].Text!, story["content"].Text! }));
        Assert.Equal([], terms.Where(term => !texts.Contains(term)));
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
