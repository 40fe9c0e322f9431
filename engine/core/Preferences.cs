using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Small persistent values by key. Held in memory; <c>Save</c> writes the whole file.</summary>
/// <remarks>Each account has values of its own, except for those that were shared.</remarks>
public static class Preferences
{
    // Between an account's name and a key, which has no blank.
    const char Separator = ' ';

    // Blanks at the file's end, for values that change while the disk is full.
    const int SpareRoom = 4096;

    static readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    static readonly HashSet<string> shared = [];
    static string? file;
    static volatile bool isChanged;
    static Task saving = Task.CompletedTask;

    /// <summary>Whose values are read and written.</summary>
    public static string Account { get; private set; } = "";

    /// <summary>Loads the file. With a null path, or one that is not ours to write, nothing is ever saved.</summary>
    /// <remarks>The account's name tells it from others in the same file. The main one has none.</remarks>
    public static void Open(string? path, string account = "", bool isOurs = true)
    {
        FinishSaving();
        values.Clear();
        isChanged = false;
        file = isOurs ? path : null;
        Account = account;
        if (path == null)
            return;
        try
        {
            var stored = SafeFile.Read(path) is { } text ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text) : null;
            foreach (var (key, value) in stored ?? [])
                values[key] = value.ToString();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            if (isOurs)
                SetAside(path, error);
        }
    }

    static void SetAside(string path, Exception problem)
    {
        string aside = path + ".unreadable";
        Log.Error($"The settings in {path} cannot be read ({problem.Message}); they are kept as {aside}");
        try
        {
            File.Move(path, aside, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"They stay as they are, and new ones are not saved: {error.Message}");
            file = null;
        }
    }

    /// <summary>Gives all accounts the same value, which outlives them. Returns the key.</summary>
    public static string Share(string key)
    {
        shared.Add(key);
        return key;
    }

    public static int GetInt(string key, int otherwise = 0) =>
        Find(key) is { } text && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static float GetFloat(string key, float otherwise = 0) =>
        Find(key) is { } text && float.TryParse(text, CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public static string GetText(string key, string otherwise = "") => Find(key) ?? otherwise;

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static void Set(string key, string value)
    {
        values[Stored(key)] = value;
        isChanged = true;
    }

    public static bool Has(string key) => Find(key) != null;

    public static void Delete(string key) => isChanged |= values.Remove(Stored(key));

    /// <summary>Deletes the account's own values.</summary>
    public static void DeleteAll()
    {
        foreach (string stored in values.Keys.Where(IsOwn).ToList())
            values.Remove(stored);
        isChanged = true;
    }

    /// <summary>Writes the file in the background, as a disk may take longer than a frame.</summary>
    public static void Save()
    {
        if (!isChanged || file is not { } path)
            return;
        isChanged = false;
        string text = JsonSerializer.Serialize(values);
        saving = saving.ContinueWith(_ => Write(path, text), TaskScheduler.Default);
    }

    /// <summary>Returns when all that was saved is on the disk.</summary>
    public static void FinishSaving() => saving.Wait();

    static void Write(string path, string text)
    {
        try
        {
            SafeFile.Write(path, text + new string(' ', SpareRoom));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (TryOverwrite(path, text))
                return;
            isChanged = true;
            Log.Error($"The settings cannot be written: {error.Message}");
        }
    }

    // A full disk has no room for a new file, but the old one has some.
    static bool TryOverwrite(string path, string text)
    {
        try
        {
            using var stream = new FileStream(path, FileMode.Open, FileAccess.Write);
            byte[] content = new byte[stream.Length];
            content.AsSpan().Fill((byte)' ');
            if (!Encoding.UTF8.TryGetBytes(text, content, out _))
                return false;
            stream.Write(content);
            stream.Flush(flushToDisk: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static string? Find(string key) => values.GetValueOrDefault(Stored(key));

    static string Stored(string key) => Account == "" || shared.Contains(key) ? key : Account + Separator + key;

    static bool IsOwn(string stored) =>
        Account == ""
            ? !stored.Contains(Separator) && !shared.Contains(stored)
            : stored.StartsWith(Account + Separator, StringComparison.Ordinal);
}
