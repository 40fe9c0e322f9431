using System.Runtime.InteropServices;

namespace Engine;

// One texture of an atlas, filled row by row.
sealed class AtlasPage
{
    // A transparent border around each picture, because filtering samples beyond its edge and new textures are not cleared.
    const int Rim = 1;

    static byte[] clear = [];

    readonly int width,
        height;
    readonly List<(int Top, int Height, int Used)> rows = [];
    readonly List<Raster> rasters = [];
    int bottom;

    public AtlasPage(int width, int height)
    {
        (this.width, this.height) = (width, height);
        Texture = Host.Current.Graphics.CreateTexture(width, height, []);
    }

    // A page for a single large picture.
    public AtlasPage(int width, int height, ReadOnlySpan<byte> pixels)
    {
        this.width = width;
        this.height = height;
        bottom = height;
        Texture = Host.Current.Graphics.CreateTexture(width, height, pixels);
        rasters.Add(new(this, new(0, 0, 1, 1)) { LastUsed = Time.Real, IsOpaque = IsOpaque(width, height, pixels) });
    }

    // Wraps a texture that is filled elsewhere.
    public AtlasPage(int texture) => Texture = texture;

    public int Texture { get; private set; }

    public Raster Whole => rasters[0];

    // In bytes.
    public long Size => 4L * width * height;

    public float LastUsed => rasters.Count == 0 ? 0 : rasters.Max(r => r.LastUsed);

    // Returns null when the page is full.
    public Raster? Add(int w, int h, ReadOnlySpan<byte> pixels)
    {
        if (FindRoom(w + 2 * Rim, h + 2 * Rim) is not var (left, top))
            return null;
        var (x, y) = (left + Rim, top + Rim);
        Clear(left, top, w + 2 * Rim, Rim);
        Clear(left, y + h, w + 2 * Rim, Rim);
        Clear(left, y, Rim, h);
        Clear(x + w, y, Rim, h);
        Host.Current.Graphics.UpdateTexture(Texture, x, y, w, h, pixels);
        var spots = new Box((float)x / width, (float)y / height, (float)w / width, (float)h / height);
        rasters.Add(new(this, spots) { LastUsed = Time.Real, IsOpaque = IsOpaque(w, h, pixels) });
        return rasters[^1];
    }

    // The last row and column may reach beyond the drawing.
    static bool IsOpaque(int w, int h, ReadOnlySpan<byte> pixels)
    {
        var all = MemoryMarshal.Cast<byte, uint>(pixels);
        for (int y = 0; y < h - 1; y++)
            if (all.Slice(y * w, w - 1).ContainsAnyInRange(0u, 0xFEFFFFFF))
                return false;
        return w > 1 && h > 1;
    }

    void Clear(int x, int y, int w, int h)
    {
        if (clear.Length < 4 * w * h)
            clear = new byte[4 * w * h];
        Host.Current.Graphics.UpdateTexture(Texture, x, y, w, h, clear);
    }

    // Uses the shortest row that fits without wasting much height, or starts a new one.
    (int X, int Y)? FindRoom(int w, int h)
    {
        int best = -1;
        for (int i = 0; i < rows.Count; i++)
        {
            bool fits = rows[i].Used + w <= width && rows[i].Height >= h && rows[i].Height <= h * 1.4f + 4;
            if (fits && (best < 0 || rows[i].Height < rows[best].Height))
                best = i;
        }
        if (best < 0)
        {
            if (bottom + h > height || w > width)
                return null;
            rows.Add((bottom, h, 0));
            bottom += h;
            best = rows.Count - 1;
        }
        var row = rows[best];
        rows[best] = row with { Used = row.Used + w };
        return (row.Used, row.Top);
    }

    public void Delete()
    {
        Host.Current.Graphics.DeleteTexture(Texture);
        Texture = 0;
    }
}
