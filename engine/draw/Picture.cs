namespace Engine;

/// A drawing of the game's content. It is made into pixels in the background, at the size at which it is shown, and again
/// when that size changes.
public sealed class Picture : IShared
{
    readonly IDrawing? drawing;
    readonly Atlas? atlas;
    readonly List<Raster> rasters = [];
    float wanted;

    internal Picture(string path, IDrawing? drawing, Atlas atlas)
    {
        Path = path;
        this.drawing = drawing;
        this.atlas = atlas;
        Box = drawing?.Box ?? new(-24, -24, 48, 48);
    }

    /// A picture of pixels that are there already.
    internal Picture(Raster raster)
    {
        Path = "";
        Box = raster.Box;
        rasters.Add(raster);
    }

    public string Path { get; }

    /// The drawing's area in its own units, y up, around its origin.
    public Box Box { get; }

    public Vector2 Size => Box.Size;

    /// Whether it can be drawn now, at whatever sharpness.
    public bool IsReady => rasters.Count > 0;

    /// The pixels for this many a drawing unit, or the best there are until those are made; absent before the first.
    public Raster? At(float density)
    {
        var best = Best(density);
        if (atlas != null && wanted != density && !Fits(best, density))
            _ = Prepare(density);
        return best;
    }

    Raster? Best(float density)
    {
        Raster? best = null;
        for (int i = rasters.Count - 1; i >= 0; i--)
        {
            var raster = rasters[i];
            if (raster.IsGone)
                rasters.RemoveAt(i);
            else if (best == null || Misfit(raster, density) < Misfit(best, density))
                best = raster;
        }
        if (best != null)
            best.LastUsed = Time.Real;
        return best;
    }

    /// Makes it ready for this density; the task ends when it can be drawn.
    public Task Prepare(float density, int priority = 0)
    {
        if (Fits(Best(density), density))
            return Task.CompletedTask;
        wanted = density;
        if (drawing == null || !Host.Current.HasWindow)
        {
            Take(Placeholder.For(Box, density), density);
            return Task.CompletedTask;
        }
        return Background.Run(() => ArtCache.Get(drawing, density), pixels => Take(pixels, density), priority);
    }

    void Take(Pixels pixels, float density)
    {
        var raster = atlas!.Add(pixels.Width, pixels.Height, pixels.Data);
        raster.Density = density;
        raster.Box = new(Box.Left, Box.Top - pixels.Height / density, pixels.Width / density, pixels.Height / density);
        rasters.Add(raster);
        if (wanted == density)
            wanted = 0;
    }

    /// Changes when the drawing does.
    internal string Stamp => drawing?.Stamp ?? Path;

    /// On any thread, with its origin on the canvas' origin and cut off at its box.
    internal void Draw(SkiaSharp.SKCanvas canvas)
    {
        canvas.Translate(Box.Left, -Box.Top);
        canvas.ClipRect(new(0, 0, Box.Width, Box.Height));
        drawing?.Draw(canvas);
    }

    /// A little too sharp does no harm; too coarse shows.
    static bool Fits(Raster? raster, float density) => raster?.Density > density * 0.97f && raster.Density < density * 1.35f;

    static float Misfit(Raster raster, float density) =>
        raster.Density >= density * 0.97f ? raster.Density / density : 2 * density / raster.Density;
}
