using System.Text.Json;
using System.Xml;

namespace Engine;

/// <summary>The game's content files by path, "art/town/town.json" for instance. Names are case-sensitive on every system.</summary>
public static class Resources
{
    static readonly string root = Path.Combine(AppContext.BaseDirectory, "content");

    // Only what is listed here can be opened: a path with ".." or of other case never matches.
    static readonly Lazy<HashSet<string>> names = new(FindNames);

    public static bool Exists(string path) => names.Value.Contains(path);

    /// <summary>The full path of a content file; null, with a warning in the log, if it doesn't exist.</summary>
    public static string? Find(string path)
    {
        if (Exists(path))
            return Path.Combine(root, path);
        Log.WarnOnce($"No content file \"{path}\"");
        return null;
    }

    public static string? ReadText(string path) => Find(path) is { } file ? File.ReadAllText(file) : null;

    public static Json ReadJson(string path) => Read(path, Json.Parse);

    /// <summary>Parses a required file; throws a <c>ContentException</c> if it is missing or malformed.</summary>
    public static T Read<T>(string path, Func<string, T> parse)
    {
        try
        {
            return parse(ReadText(path) ?? throw new ContentException(path, "is missing"));
        }
        catch (JsonException error)
        {
            throw new ContentException(path, error);
        }
        catch (XmlException error)
        {
            throw new ContentException(path, error.Message);
        }
    }

    /// <summary>All paths below a folder, sorted.</summary>
    public static IEnumerable<string> List(string folder) =>
        names.Value.Where(n => n.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    static HashSet<string> FindNames()
    {
        var files = Directory.Exists(root) ? Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories) : [];
        return [.. files.Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))];
    }
}
