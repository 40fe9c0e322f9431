/*
 * Breaks one place in a copy of the server's tables and checks that Tables.Load refuses it with a
 * message that helps to find the place. Each case gives a file, a piece of its text, the wrong
 * text for it and a part of the message. xUnit makes a new instance for each case, so each has a
 * temporary folder of its own, which Dispose deletes, and the source tables stay as they are.
 */
using Quorvale.Server;

namespace Tests;

public sealed class ContentTests : IDisposable
{
    static readonly string tables = Path.Combine(AppContext.BaseDirectory, "tables");

    readonly string folder = Directory.CreateTempSubdirectory("tables").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The cases rely on the exact text of the tables, spaces included, so changing a value there,
    /// such as the 900 coins, means changing it here. Besides misspelt, missing and doubled keys
    /// they cover rules between values: the description of furyElixir must tell its abilityPower,
    /// and showOnLegend is refused when false because the key alone shows the icon.
    /// </summary>
    [Theory]
    [InlineData("accounts", "\"currentEmote\": \"default\"", "\"currentEmote\": \"jig\"", "unknown \"jig\"")]
    [InlineData("skins", "\"unit\": \"giant\"", "\"unit\": \"gaint\"", "skins.json: giant-coral: unknown \"gaint\"")]
    [InlineData("levels", "\"numLegends\": 3,", "\"numLegends\": \"3\",", "numLegends: must be a whole number")]
    [InlineData("levels", "\"isSandbox\": false,", "", "levels.json: levels[Goblins at the Gate].isSandbox: is missing")]
    [InlineData("players", "player-pebble42", "player-mossBeard", "players.json: players: \"player-mossBeard\" is used twice")]
    [InlineData("accounts", "\"top\": \"fighter\"", "\"top\": \"knight\"", "accounts.json: newAccount: unknown \"knight\"")]
    [InlineData("accounts", "\"mostTrained\": 25,", "", "accounts.json: offers.mostTrained: is missing")]
    [InlineData("accounts", "\"coins\": 900", "\"coin\": 900", "accounts.json: newAccount.profile.coin: unknown key")]
    [InlineData("store", "isOncePerAccount", "isOnceAnAccount", "store.json: products.starter.isOnceAnAccount: unknown key")]
    [InlineData("lootboxes", "\"list\": \"currency\"", "\"list\": \"money\"", "lootboxes.json: basic: unknown \"money\"")]
    [InlineData("tuning", "\"manaCost\": 40", "\"manaCost\": 40, \"manaCost\": 50", "tuning.json: ")]
    [InlineData("tuning", "waveEvery", "waveEvry", "tuning.json: game.waveEvry: unknown key")]
    [InlineData("tuning", "\"tower\": {", "\"towr\": {", "tuning.json: units: unknown \"tower\"")]
    [InlineData("tuning", "isReleased", "isRelaesed", "tuning.json: units.fighter.isRelaesed: unknown key")]
    [InlineData("tuning", "attackRatio", "atackRatio", "tuning.json: units.fighter.shieldBash.atackRatio: unknown key")]
    [InlineData("tuning", "\"time\": 1", "\"tiem\": 1", "units.fighter.shieldBash.foes[stun].tiem: unknown key")]
    [InlineData("tuning", "\"targeted\"", "\"targetted\"", "units.fighter.shieldBash.castType: must be one of automatic, targeted, ")]
    [InlineData("tuning", "\"health\": 595", "\"helth\": 595", "units.fighter.base.helth: is no Stat")]
    [InlineData("tuning", "\"when\": \"hurt\"", "\"when\": \"Hurt\"", "items.healthPot.use.when: must be one of hurt, ")]
    [InlineData("tuning", "\"weak\": {", "\"chill\": {", "tuning.json: effects.chill: is no EffectKind")]
    [InlineData(
        "tuning",
        "\"showOnLegend\": true",
        "\"showOnLegend\": false",
        "effects.slow: showOnLegend shows the icon even if it is false"
    )]
    [InlineData("tuning", ", \"amount\": 0.35", "", "units.fighter.valiantCharge: slow does nothing without an amount")]
    [InlineData("tuning", "\"damageType\": \"physical\",", "", "units.fighter.shieldBash: damage does nothing without damageType")]
    [InlineData("tuning", "+34 spell power", "+60 spell power", "items.furyElixir: statsDescription doesn't tell its abilityPower")]
    [InlineData("season", "2026-12-01T00:00:00Z", "soon", "season.json: startDate: \"soon\" is no date")]
    [InlineData("news", "{", "", "news.json: ")]
    [InlineData("news", "town.png", "../town.png", "news.json: town-open: unknown \"../town.png\"")]
    [InlineData("chat", "player-hush9", "player-napKnight", "chat.json: who: unknown \"player-napKnight\"")]
    public void A_broken_table_stops_the_server_with_file_key_and_reason(string file, string right, string wrong, string message)
    {
        // File.Copy makes no folders, so the subfolder must be there first. Any further subfolder
        // among the tables would need the same.
        Directory.CreateDirectory(Path.Combine(folder, "news"));
        foreach (string path in Directory.EnumerateFiles(tables, "*", SearchOption.AllDirectories))
            File.Copy(path, Path.Combine(folder, Path.GetRelativePath(tables, path)));
        string table = Path.Combine(folder, file + ".json");
        string text = File.ReadAllText(table);
        // Finds the first match only, so the text must occur first at the place that the message
        // names. If it isn't found, the -1 makes the slice below throw.
        int place = text.IndexOf(right);
        // The tail starts after the old text, so the new one may be longer, shorter or empty, as
        // where news loses its first brace.
        File.WriteAllText(table, text[..place] + wrong + text[(place + right.Length)..]);
        var error = Assert.Throws<InvalidDataException>(() => Tables.Load(folder));
        Assert.Contains(message, error.Message);
    }
}
