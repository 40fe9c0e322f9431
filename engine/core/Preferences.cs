using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small persistent values by key. Held in memory; <c>Save</c> writes the whole file.</summary>
public static class Preferences
{
    static readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    static string? file;
    static bool isChanged;

    /// <summary>Loads the file. With a null path nothing is ever saved.</summary>
    public static void Open(string? path)
    {
        values.Clear();
        isChanged = false;
        file = path;
        if (path == null || !File.Exists(path))
            return;
        try
        {
            foreach (var (key, value) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path)) ?? [])
                values[key] = value;
        }
        catch (Exception error) when (error is JsonException or IOException)
        {
            string aside = path + ".unreadable";
            Log.Error($"The settings in {path} cannot be read ({error.Message}); they are kept as {aside}");
            File.Move(path, aside, overwrite: true);
        }
    }

    public static int GetInt(string key, int otherwise = 0) =>
        values.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static float GetFloat(string key, float otherwise = 0) =>
        values.TryGetValue(key, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public static string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static void Set(string key, string value)
    {
        values[key] = value;
        isChanged = true;
    }

    public static bool Has(string key) => values.ContainsKey(key);

    public static void Delete(string key) => isChanged |= values.Remove(key);

    public static void DeleteAll()
    {
        values.Clear();
        isChanged = true;
    }

    public static void Save()
    {
        if (!isChanged || file == null)
            return;
        try
        {
            SafeFile.Write(file, JsonSerializer.Serialize(values));
            isChanged = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings cannot be written: {error.Message}");
        }
    }
}
