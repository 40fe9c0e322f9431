namespace Engine;

/// How a picture grows: its borders keep their shape, and it may reach out of the element's rectangle, as shadows do.
public sealed record NineSlice(Margins Borders, Margins Out = default) : IShared
{
    static readonly Dictionary<string, NineSlice> known = [];

    internal static NineSlice? Of(string picture) => known.GetValueOrDefault(picture);

    /// Makes known how the pictures of a folder grow, from a content file with `pieces`: by name the borders `slice` and, where
    /// there is some, the reach `out`, each as left, top, right, bottom.
    public static void Load(string path, string folder)
    {
        var pieces = Resources.ReadJson(path)["pieces"];
        foreach (string name in pieces.Keys)
            if (pieces[name]["slice"] is { Exists: true } borders)
                known[$"{folder}/{name}.svg"] = new(Read(borders), Read(pieces[name]["out"]));
    }

    static Margins Read(Json sides) => new(sides[0].Number, sides[1].Number, sides[2].Number, sides[3].Number);
}
