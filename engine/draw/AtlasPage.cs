namespace Engine;

/// One texture of an atlas, filled row by row.
sealed class AtlasPage
{
    const int Gap = 2;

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

    /// A page for a single large picture.
    public AtlasPage(int width, int height, ReadOnlySpan<byte> pixels)
    {
        (this.width, this.height, bottom) = (width, height, height);
        Texture = Host.Current.Graphics.CreateTexture(width, height, pixels);
        rasters.Add(new(this, new(0, 0, 1, 1)) { LastUsed = Time.Real });
    }

    /// Stands for a texture that somebody else fills.
    public AtlasPage(int texture) => Texture = texture;

    public int Texture { get; private set; }

    public Raster Whole => rasters[0];

    /// In bytes.
    public long Size => 4L * width * height;

    public float LastUsed => rasters.Count == 0 ? 0 : rasters.Max(r => r.LastUsed);

    /// Nothing when there is no room left.
    public Raster? Add(int w, int h, ReadOnlySpan<byte> pixels)
    {
        if (FindRoom(w + Gap, h + Gap) is not var (x, y))
            return null;
        Host.Current.Graphics.UpdateTexture(Texture, x, y, w, h, pixels);
        var raster = new Raster(this, new((float)x / width, (float)y / height, (float)w / width, (float)h / height)) { LastUsed = Time.Real };
        rasters.Add(raster);
        return raster;
    }

    (int X, int Y)? FindRoom(int w, int h)
    {
        int best = -1;
        for (int i = 0; i < rows.Count; i++)
            if (rows[i].Used + w <= width && rows[i].Height >= h && rows[i].Height <= h * 1.4f + 4 && (best < 0 || rows[i].Height < rows[best].Height))
                best = i;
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
