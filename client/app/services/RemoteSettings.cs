using System.Text.Json;

// Settings that the game's operators choose for all players, read from a local file. Without the file the defaults apply.
static class RemoteSettings
{
    // An object, or nothing. Of a key that stands there twice, the last counts.
    static JsonElement values;

    public static void Open(string file)
    {
        values = default;
        try
        {
            if (SafeFile.Read(file) is not { } text)
                return;
            if (Json.Parse(text).Kind != JsonValueKind.Object) // this reads every word, so that none turns out to be broken later
                throw new JsonException("it holds no object");
            using var document = JsonDocument.Parse(text);
            values = document.RootElement.Clone();
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} is left out: {error.Message}");
        }
    }

    public static bool GetBool(string key, bool otherwise) =>
        Find(key) is { ValueKind: JsonValueKind.True or JsonValueKind.False } value ? value.GetBoolean() : otherwise;

    // Empty if the operators have not set it.
    public static string GetText(string key) => Find(key) is { ValueKind: JsonValueKind.String } value ? value.GetString()! : "";

    // Calls back with the first-run settings as JSON, whether they are only the baseline, and the player's segment.
    public static void AskForLiveTuning(Action<string, bool, string> answer)
    {
        var tuned = Find("liveTuning");
        bool isBaseline = tuned.ValueKind != JsonValueKind.Object;
        answer(isBaseline ? "{}" : tuned.GetRawText(), isBaseline, "local");
    }

    static JsonElement Find(string key) =>
        values.ValueKind == JsonValueKind.Object && values.TryGetProperty(key, out var value) ? value : default;
}
