using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class TranslationTests
{
    // What is translated when it is shown, perhaps by a key of its own. A reason may follow a colon.
    [GeneratedRegex(
        """(?:(?:Refusal|DataFolderException|Localize|ShowMessage|Texts\.\w+|Buttons\.(?:Main|Second|Danger|Confirm))\(\s*|\b(?:sub)?title = )"((?:[^"\\]|\\.)*?)(?:: )?"(?:,\s*(?:keyOverride: )?"([^"]*)")?"""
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
            from folder in new[] { "engine", "client", "server" }
            from file in Directory.EnumerateFiles(Path.Combine(Sources(), folder), "*.cs", SearchOption.AllDirectories)
            from Match match in Terms().Matches(File.ReadAllText(file))
            select Regex.Unescape(match.Groups[match.Groups[2].Success ? 2 : 1].Value);
        Assert.NotEmpty(terms);
        Assert.Equal("", string.Join('\n', terms.Where(term => term.Any(char.IsLetter) && !texts.Contains(term)).Distinct()));
    }

    // What the tables say of the game's things, of buildings and campaigns, and the news, reach the player through the same files.
    [Fact]
    public void The_terms_of_the_tables_are_translated()
    {
        var tables = Path.Combine(Sources(), "server", "content");
        var tuning = Json.Parse(File.ReadAllText(Path.Combine(tables, "tuning.json")));
        var buildings = tuning["buildings"];
        var named = new[] { "units", "items", "stats", "attributes", "masteries", "effects", "legendSpells" };
        var levels = Json.Parse(File.ReadAllText(Path.Combine(tables, "levels.json")))["levels"].Items;
        var described = buildings
            .Keys.Select(building => buildings[building])
            .Concat(levels.Where(level => level["versionedLevelId"].Text!.StartsWith("level")));
        var news = Json.Parse(File.ReadAllText(Path.Combine(tables, "news.json")))["news"].Items;
        var terms = described
            .SelectMany(thing => new[] { thing["title"].Text!, thing["description"].Text! })
            .Concat(news.SelectMany(story => new[] { story["title"].Text!, story["content"].Text! }))
            .Concat(named.SelectMany(section => tuning[section].Items).Select(thing => thing["name"].Text!))
            .Concat(tuning["items"].Items.Select(item => item["description"].Text!));
        Assert.Equal([], terms.Where(term => !texts.Contains(term)));
    }

    [Fact]
    public void The_words_of_an_items_gains_are_translated()
    {
        FreshGame.Start();
        Languages.Current = "Deutsch";
        var item = Json.Parse("""{"statsDescription": "+10% attack speed\n+0.8 mana a second"}""");
        Assert.Equal("+10% Angriffstempo\n+0.8 Mana je Sekunde", item.Effects());
    }

    static string Sources()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
