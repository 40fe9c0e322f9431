using System.Collections.Concurrent;

namespace Engine;

/// <summary>Packs small pictures that appear together into shared textures, so that they take one draw call.</summary>
public sealed class Atlas
{
    // When all atlases together exceed the size of so many full screens, pages that have been idle for `IdleSeconds` are deleted.
    const int MostScreens = 48;
    const float IdleSeconds = 20;

    static readonly ConcurrentDictionary<string, Atlas> all = [];
    static float tidyTime = float.PositiveInfinity;

    // What the pages of all atlases take.
    static long bytes;

    readonly List<AtlasPage> pages = [];
    readonly int pageSize;
    Raster? white,
        stroke;

    Atlas(int pageSize) => this.pageSize = pageSize;

    /// <summary>The atlas for all interface pictures and glyphs.</summary>
    public static Atlas Interface => Of("interface", 4096);

    /// <summary>For large pictures that each get a texture of their own.</summary>
    public static Atlas Alone => Of("alone", pageSize: 0);

    public static Atlas Of(string name, int pageSize = 2048) => all.GetOrAdd(name, (_, size) => new(size), pageSize);

    /// <summary>Uploads premultiplied pixels. Main thread only.</summary>
    public Raster Add(int width, int height, ReadOnlySpan<byte> pixels)
    {
        // pictures are smaller in a smaller window, and half a page does
        int pageHeight = Host.Current.ScreenSize.Y <= 1024 ? pageSize / 2 : pageSize;
        if (width > pageSize / 2 || height > pageHeight / 2)
            return AddAlone(width, height, pixels);
        foreach (var page in pages)
            if (page.Add(width, height, pixels) is { } raster)
                return raster;
        MakeRoom(pageSize, pageHeight);
        var fresh = new AtlasPage(pageSize, pageHeight);
        Keep(fresh);
        return fresh.Add(width, height, pixels)!;
    }

    Raster AddAlone(int width, int height, ReadOnlySpan<byte> pixels)
    {
        MakeRoom(width, height);
        var page = new AtlasPage(width, height, pixels);
        Keep(page);
        return page.Whole;
    }

    void Keep(AtlasPage page)
    {
        pages.Add(page);
        bytes += page.Size;
    }

    /// <summary>A white patch, so that plain areas can share a draw call with pictures.</summary>
    public Raster White => white is { IsGone: false } ? white : white = Add(4, 4, Enumerable.Repeat((byte)255, 64).ToArray());

    /// <summary>A white patch for lines: hard at the ends, fading out over about a pixel at the sides.</summary>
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

    /// <summary>Called once a frame. What only the last scene has shown is idle some time after the next one has begun.</summary>
    internal static void Tidy()
    {
        if (Time.Real < tidyTime)
            return;
        tidyTime = float.PositiveInfinity;
        MakeRoom(0, 0);
    }

    internal static void SceneLoaded() => tidyTime = Time.Real + IdleSeconds;

    // Deletes idle pages until a new texture of this size fits the budget.
    static void MakeRoom(int width, int height)
    {
        var screen = Host.Current.ScreenSize;
        long left = 4 * (MostScreens * (long)(screen.X * screen.Y) - width * height);
        if (bytes <= left)
            return;
        List<AtlasPage> every = [.. all.Values.SelectMany(atlas => atlas.pages)];
        every.Sort((one, other) => other.LastUsed.CompareTo(one.LastUsed)); // sorting by a number would first be compiled, which takes a frame
        foreach (var page in every)
        {
            left -= page.Size;
            if (left >= 0 || page.LastUsed > Time.Real - IdleSeconds)
                continue;
            page.Delete();
            foreach (var atlas in all.Values)
                atlas.pages.Remove(page);
            bytes -= page.Size;
        }
    }

    internal static void Reset()
    {
        all.Clear();
        bytes = 0;
        tidyTime = float.PositiveInfinity;
    }
}
