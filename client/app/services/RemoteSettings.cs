using System.Text.Json;

/// What the game's operators set for all players. Here a file stands in for their service; without one the defaults hold.
static class RemoteSettings
{
    static Json values = Json.Nothing;

    /// First-run defaults for a share of the players.
    public static Json LiveTuning => values["liveTuning"];

    public static void Open(string file)
    {
        values = Json.Nothing;
        if (!File.Exists(file))
            return;
        try
        {
            values = Json.Parse(File.ReadAllText(file));
        }
        catch (JsonException error)
        {
            Log.Error($"{file} is left out: {error.Message}");
        }
    }

    public static bool GetBool(string key, bool otherwise) => values.Has(key) ? values[key].IsTrue : otherwise;
}
