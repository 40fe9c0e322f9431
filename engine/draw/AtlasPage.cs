using System.Runtime.InteropServices;

namespace Engine;

// One texture of an atlas. Each picture goes as far up as it fits, so the free room begins below a line of steps: a skyline packer.
sealed class AtlasPage
{
    // A transparent border around each picture, because filtering samples beyond its edge and new textures are not cleared.
    const int Rim = 1;

    static byte[] clear = [];

    readonly int width,
        height;
    readonly List<Raster> rasters = [];

    // The steps from left to right: each one's left end, and the row in which the free room below it begins.
    readonly List<(int Left, int Top)> steps = [(0, 0)];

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
        steps[0] = (0, height);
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

    // Finds the highest place for a rectangle of this size and takes it; null if there is none.
    (int Left, int Top)? FindRoom(int w, int h)
    {
        int first = -1,
            left = 0,
            top = height - h + 1;
        for (int i = 0; i < steps.Count && steps[i].Left + w <= width; i++)
            if (TopAcross(i, w) is var found && found < top)
                (first, left, top) = (i, steps[i].Left, found);
        if (first < 0)
            return null;
        int right = left + w,
            last = steps.FindLastIndex(step => step.Left <= right),
            behind = steps[last].Top;
        steps.RemoveRange(first, last + 1 - first);
        if (right < width)
            steps.Insert(first, (right, behind));
        steps.Insert(first, (left, top + h));
        return (left, top);
    }

    // The highest row for something this wide whose left end is that of the first step.
    int TopAcross(int first, int w)
    {
        int top = 0;
        for (int i = first; i < steps.Count && steps[i].Left < steps[first].Left + w; i++)
            top = Math.Max(top, steps[i].Top);
        return top;
    }

    public void Delete()
    {
        Host.Current.Graphics.DeleteTexture(Texture);
        Texture = 0;
    }
}
