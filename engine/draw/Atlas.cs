using System.Collections.Concurrent;

namespace Engine;

/// <summary>Textures that gather many small pictures which are seen together, so that they are drawn in one call.</summary>
public sealed class Atlas
{
    // Bytes of all textures together. Beyond that those go that nobody has used for so many seconds.
    const long Plenty = 1 << 30;
    const float Patience = 20;

    static readonly ConcurrentDictionary<string, Atlas> all = [];

    readonly List<AtlasPage> pages = [];
    readonly int pageSize;
    Raster? white,
        stroke;

    Atlas(int pageSize) => this.pageSize = pageSize;

    /// <summary>Everything of the interface, its letters too.</summary>
    public static Atlas Interface => Of("interface", 4096);

    public static Atlas Of(string name, int pageSize = 2048) => all.GetOrAdd(name, (_, size) => new(size), pageSize);

    /// <summary>Takes over premultiplied pixels. Main thread only.</summary>
    public Raster Add(int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (width > pageSize / 2 || height > pageSize / 2)
            return AddAlone(width, height, pixels);
        foreach (var page in pages)
            if (page.Add(width, height, pixels) is { } raster)
                return raster;
        MakeRoom(pageSize, pageSize);
        var fresh = new AtlasPage(pageSize, pageSize);
        pages.Add(fresh);
        return fresh.Add(width, height, pixels)!;
    }

    Raster AddAlone(int width, int height, ReadOnlySpan<byte> pixels)
    {
        MakeRoom(width, height);
        var page = new AtlasPage(width, height, pixels);
        pages.Add(page);
        return page.Whole;
    }

    /// <summary>A white spot, for plain areas that are drawn in one go with pictures.</summary>
    public Raster White => white is { IsGone: false } ? white : white = Add(4, 4, Enumerable.Repeat((byte)255, 64).ToArray());

    /// <summary>The same for lines: hard at the ends, while the sides fade out within a pixel or so.</summary>
    public Raster Stroke => stroke is { IsGone: false } ? stroke : stroke = AddStroke();

    Raster AddStroke()
    {
        const int height = 10; // the first and the last row stay clear
        var pixels = new byte[4 * height * 4];
        pixels.AsSpan(16, pixels.Length - 32).Fill(255);
        var raster = Add(4, height, pixels);
        float row = raster.Spots.Height / height;
        return new(raster.Page, new(raster.Spots.Center.X, raster.Spots.Bottom + row / 2, 0, raster.Spots.Height - row));
    }

    // For a new texture of this size.
    static void MakeRoom(int width, int height)
    {
        long left = Plenty - 4L * width * height;
        var every = all.Values.SelectMany(atlas => atlas.pages.Select(page => (atlas, page)));
        foreach (var (atlas, page) in every.OrderByDescending(p => p.page.LastUsed).ToArray())
        {
            left -= page.Size;
            if (left >= 0 || page.LastUsed > Time.Real - Patience)
                continue;
            page.Delete();
            atlas.pages.Remove(page);
        }
    }

    internal static void Reset() => all.Clear();
}
