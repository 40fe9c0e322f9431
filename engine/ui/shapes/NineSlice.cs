namespace Engine;

/// <summary>How a picture stretches: the borders that keep their shape, and how far it overhangs the element (shadows).</summary>
public sealed record NineSlice(Margins Borders, Margins Out = default) : IShared
{
    static readonly Dictionary<string, NineSlice> known = [];

    internal static NineSlice? Of(string picture) => known.GetValueOrDefault(picture);

    /// <summary>Registers the nine-slice data for a folder's pictures from a content file.</summary>
    /// <remarks>
    /// The file's <c>pieces</c> map each name to its borders (<c>slice</c>) and optional overhang (<c>out</c>), each as left, top,
    /// right, bottom.
    /// </remarks>
    public static void Load(string path, string folder)
    {
        var pieces = Resources.ReadJson(path)["pieces"];
        foreach (string name in pieces.Keys)
            if (pieces[name]["slice"] is { Exists: true } borders)
                known[$"{folder}/{name}.svg"] = new(Read(borders), Read(pieces[name]["out"]));
    }

    static Margins Read(Json sides) => new(sides[0].Number, sides[1].Number, sides[2].Number, sides[3].Number);
}
