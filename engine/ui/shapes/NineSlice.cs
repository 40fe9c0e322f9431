namespace Engine;

/// <summary>How a picture grows: its borders keep their shape, and it may reach out of the element's rectangle, as shadows do.</summary>
public sealed record NineSlice(Margins Borders, Margins Out = default) : IShared
{
    static readonly Dictionary<string, NineSlice> known = [];

    internal static NineSlice? Of(string picture) => known.GetValueOrDefault(picture);

    /// <summary>Makes known how the pictures of a folder grow, from a content file with <c>pieces</c>: by name the borders <c>slice</c> and, where there is some, the reach <c>out</c>, each as left, top, right, bottom.</summary>
    public static void Load(string path, string folder)
    {
        var pieces = Resources.ReadJson(path)["pieces"];
        foreach (string name in pieces.Keys)
            if (pieces[name]["slice"] is { Exists: true } borders)
                known[$"{folder}/{name}.svg"] = new(Read(borders), Read(pieces[name]["out"]));
    }

    static Margins Read(Json sides) => new(sides[0].Number, sides[1].Number, sides[2].Number, sides[3].Number);
}
