/*
 * Keeps one Picture per path, made by Load on the first request in an atlas chosen by the path's
 * folder, and shared by later callers until Reset.
 */
using System.Collections.Concurrent;

namespace Engine;

/// <summary>The pictures of the game's content by path: "art/ui/icons/gold.svg".</summary>
public static class Pictures
{
    static readonly ConcurrentDictionary<string, Picture> known = [];

    public static Picture Get(string path) => known.GetOrAdd(path, Load);

    static Picture Load(string path)
    {
        // A path without a resource or a view box still gets a Picture, with a null file, and it
        // is stored too.
        var file = Resources.Find(path) is { } found ? SvgFile.Open(found) : null;
        return new(path, file, Atlas.Of(GroupOf(path), path.StartsWith("art/ui/") || path.StartsWith("art/icons/") ? 4096 : 2048));
    }

    // Pictures that appear together share an atlas.
    static string GroupOf(string path) =>
        path.Split('/') switch
        {
            [_, "ui" or "icons", ..] => "interface",
            [_, "town" or "world", ..] => "scenery",
            [_, var folder, ..] => folder,
            _ => "other",
        };

    internal static void Reset() => known.Clear();
}
