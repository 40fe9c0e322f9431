using System.Text.Json;

namespace Engine;

/// The game's content files by path, "art/town/town.json" for instance. Names are case-sensitive on every system.
public static class Resources
{
    static string root = Path.Combine(AppContext.BaseDirectory, "content");
    static HashSet<string>? names;

    /// The content folder; ends without a slash.
    public static string Root
    {
        get => root;
        internal set => (root, names) = (Path.GetFullPath(value), null);
    }

    public static bool Exists(string path) => Names.Contains(path);

    /// The file behind a path, or nothing, with a word in the log, when there is none.
    public static string? Find(string path)
    {
        if (Exists(path))
            return Path.Combine(root, path);
        Log.WarnOnce($"No content file \"{path}\"");
        return null;
    }

    public static string? ReadText(string path) => Find(path) is { } file ? File.ReadAllText(file) : null;

    public static Json ReadJson(string path) => Read(path, Json.Parse);

    /// A file without which the game cannot go on. `parse` may raise a `JsonException`.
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
    }

    /// Paths below a folder, in order.
    public static IEnumerable<string> List(string folder) =>
        Names.Where(n => n.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    /// Only what is listed here can be opened: a path with ".." or of other case never matches.
    static HashSet<string> Names
    {
        get
        {
            if (names != null)
                return names;
            var found = new HashSet<string>(StringComparer.Ordinal);
            if (Directory.Exists(root))
                foreach (string file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
                    found.Add(Path.GetRelativePath(root, file).Replace('\\', '/'));
            return names = found;
        }
    }
}
