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

    /// <summary>The file behind a path, or nothing, with a word in the log, when there is none.</summary>
    public static string? Find(string path)
    {
        if (Exists(path))
            return Path.Combine(root, path);
        Log.WarnOnce($"No content file \"{path}\"");
        return null;
    }

    public static string? ReadText(string path) => Find(path) is { } file ? File.ReadAllText(file) : null;

    public static Json ReadJson(string path) => Read(path, Json.Parse);

    /// <summary>A file without which the game cannot go on.</summary>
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

    /// <summary>Paths below a folder, in order.</summary>
    public static IEnumerable<string> List(string folder) =>
        names.Value.Where(n => n.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    static HashSet<string> FindNames()
    {
        var files = Directory.Exists(root) ? Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories) : [];
        return [.. files.Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))];
    }
}
