using Quorvale.Server;

namespace Tests;

public sealed class ContentTests : IDisposable
{
    static readonly string tables = Path.Combine(AppContext.BaseDirectory, "tables");

    readonly string folder = Directory.CreateTempSubdirectory("tables").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("accounts", "\"currentEmote\": \"default\"", "\"currentEmote\": \"jig\"", "unknown \"jig\"")]
    [InlineData("skins", "\"unit\": \"giant\"", "\"unit\": \"gaint\"", "skins.json: giant-coral: unknown \"gaint\"")]
    [InlineData("levels", "\"numLegends\": 3,", "\"numLegends\": \"3\",", "numLegends has the wrong type")]
    [InlineData("levels", "\"isSandbox\": false,", "", "levels.json: goblinTutorial1: isSandbox is missing")]
    [InlineData("players", "player-pebble42", "player-mossBeard", "players.json: players: \"player-mossBeard\" is used twice")]
    [InlineData("accounts", "\"top\": \"fighter\"", "\"top\": \"knight\"", "accounts.json: newAccount: unknown \"knight\"")]
    [InlineData("accounts", "\"mostTrained\": 25,", "", "accounts.json: ")]
    [InlineData("lootboxes", "\"list\": \"currency\"", "\"list\": \"money\"", "lootboxes.json: basic: unknown \"money\"")]
    [InlineData("tuning", "\"manaCost\": 40", "\"manaCost\": 40, \"manaCost\": 50", "tuning.json: ")]
    [InlineData("season", "2026-12-01T00:00:00Z", "soon", "season.json: startDate: \"soon\" is no date")]
    [InlineData("news", "{", "", "news.json: ")]
    [InlineData("news", "town.png", "../town.png", "news.json: town-open: unknown \"../town.png\"")]
    [InlineData("chat", "player-hush9", "player-napKnight", "chat.json: who: unknown \"player-napKnight\"")]
    public void A_broken_table_stops_the_server_with_file_key_and_reason(string file, string right, string wrong, string message)
    {
        Directory.CreateDirectory(Path.Combine(folder, "news"));
        foreach (string path in Directory.EnumerateFiles(tables, "*", SearchOption.AllDirectories))
            File.Copy(path, Path.Combine(folder, Path.GetRelativePath(tables, path)));
        string table = Path.Combine(folder, file + ".json");
        string text = File.ReadAllText(table);
        int place = text.IndexOf(right);
        File.WriteAllText(table, text[..place] + wrong + text[(place + right.Length)..]);
        var error = Assert.Throws<InvalidDataException>(() => Tables.Load(folder));
        Assert.Contains(message, error.Message);
    }
}
