using System.Text.Json;
using System.Text.Json.Nodes;

// Settings that the game's operators choose for all players, read from a local file. Without the file the defaults apply.
static class RemoteSettings
{
    static JsonObject? values;

    public static void Open(string file)
    {
        values = null;
        if (!File.Exists(file))
            return;
        try
        {
            values = JsonNode.Parse(File.ReadAllText(file)) as JsonObject;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} is left out: {error.Message}");
        }
    }

    public static bool GetBool(string key, bool otherwise) =>
        values?[key] is JsonValue value && value.TryGetValue(out bool isOn) ? isOn : otherwise;

    // Empty if the operators have not set it.
    public static string GetText(string key) => values?[key] is JsonValue value && value.TryGetValue(out string? text) ? text : "";

    // Calls back with the first-run settings as JSON, whether they are only the baseline, and the player's segment.
    public static void AskForLiveTuning(Action<string, bool, string> answer)
    {
        var tuned = values?["liveTuning"] as JsonObject;
        answer(tuned?.ToJsonString() ?? "{}", tuned == null, "local");
    }
}
