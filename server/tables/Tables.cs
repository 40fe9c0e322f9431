/*
 * Loads the JSON tables from a folder, checks them and offers them as typed objects. The
 * constructor reads every file, runs TableShape on the form and ContentCheck on the meaning, and
 * only then fills the properties through As. The parsed files stay in `files`, so that
 * CopyOfAccounts and SimulatedPlayers can build new objects on each call. A fault in the tables
 * ends the load with an InvalidDataException.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// The game's tables, checked before anybody reads them.
sealed class Tables
{
    readonly Dictionary<string, JsonElement> files = [];

    Tables(string folder)
    {
        foreach (string name in TableReaders.Of.Keys)
            files[name] = Read(Path.Combine(folder, name + ".json"));
        // This must run before ContentCheck and As, which take for granted that the needed values
        // are there and have the right kind.
        TableShape.Check(files);
        // Takes only the files directly in the folder. ContentCheck gets their names to compare
        // with the images of the stories.
        NewsPictures = Directory.EnumerateFiles(Path.Combine(folder, "news")).ToDictionary(path => Path.GetFileName(path));
        new ContentCheck(files.ToDictionary(file => file.Key, file => Json.Parse(file.Value.GetRawText())), [.. NewsPictures.Keys]).Run();

        // Written from the raw element and not from Tuning, so it keeps the keys of all three
        // readers of this table.
        TuningText = JsonSerializer.Serialize(files["tuning"], ServerJson.Default.JsonElement);
        Tuning = As("tuning", ServerJson.Default.Tuning);
        Accounts = CopyOfAccounts();
        LootBoxes = As("lootboxes", ServerJson.Default.LootBoxTable).Boxes;
        Season = As("season", ServerJson.Default.SeasonTable);
        Store = As("store", ServerJson.Default.StoreTable);
        Chat = As("chat", ServerJson.Default.ChatTable);
        News = As("news", ServerJson.Default.AllNewsResponse).News!;
        var levels = As("levels", ServerJson.Default.LevelTable);
        Levels = levels.Levels.ToDictionary(level => level.VersionedLevelId!);
        Campaigns = levels.Campaigns;
        Skins = As("skins", ServerJson.Default.GetAllSkinsResponse).Skins!;
        Emotes = As("emotes", ServerJson.Default.GetAllEmotesResponse).Emotes!;
        // Look.Of unwraps nullable fields without a test. That works because TableReaders lists no
        // optional fields for Skin or Emote, so TableShape has refused any gap.
        Looks = [.. Skins.Select(Look.Of), .. Emotes.Select(Look.Of)];
    }

    public string TuningText { get; }
    public Tuning Tuning { get; }
    public AccountRules Accounts { get; }
    public Dictionary<string, LootBoxRules> LootBoxes { get; }
    public SeasonTable Season { get; }
    public StoreTable Store { get; }
    public ChatTable Chat { get; }
    public List<News> News { get; }

    // The paths of PNG files by their names.
    public Dictionary<string, string> NewsPictures { get; }
    public Dictionary<string, Level> Levels { get; }
    public List<Campaign> Campaigns { get; }
    public List<Skin> Skins { get; }
    public List<Emote> Emotes { get; }

    // Skins and emotes.
    public List<Look> Looks { get; }

    /// <summary>
    /// Starts from the program's own folder, so the working directory does not matter.
    /// </summary>
    public static Tables Load() => Load(Path.Combine(AppContext.BaseDirectory, "tables"));

    public static Tables Load(string folder) => new(folder);

    /// <summary>
    /// The table is read anew at each call, but Simulated runs only while the result is enumerated,
    /// and again on each further pass. Callers that need lasting players should store them in a
    /// list.
    /// </summary>
    public IEnumerable<Player> SimulatedPlayers() =>
        As("players", ServerJson.Default.PlayersTable).Players.Select(player => player.Simulated());

    // A fresh copy, whose legends the caller may keep and modify.
    public AccountRules CopyOfAccounts() => As("accounts", ServerJson.Default.AccountRules);

    static JsonElement Read(string path)
    {
        try
        {
            // A key that appears twice in an object is an error here instead of one value hiding
            // the other. The clone is needed because the element would be unusable once its
            // document is disposed.
            using var file = JsonDocument.Parse(File.ReadAllBytes(path), new JsonDocumentOptions { AllowDuplicateProperties = false });
            return file.RootElement.Clone();
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{Path.GetFileName(path)}: {error.Message}");
        }
    }

    /// <summary>
    /// Builds new objects at each call. The result is not null, since TableShape refuses a table
    /// whose root is null.
    /// </summary>
    T As<T>(string name, JsonTypeInfo<T> type)
    {
        try
        {
            return files[name].Deserialize(type)!;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{name}.json: {error.Message}");
        }
    }
}
