namespace Engine;

/// <summary>A vector drawing, rasterised in the background at the size at which it is shown, and again when that changes.</summary>
public sealed class Picture : IShared
{
    readonly IDrawing? drawing;
    readonly Atlas? atlas;
    readonly List<Raster> rasters = [];
    readonly List<(float Density, int Priority, Task Done)> orders = [];

    // The densities that the cache folder has.
    readonly List<float> kept = [];
    Task lastOrder = Task.CompletedTask;

    internal Picture(string path, IDrawing? drawing, Atlas atlas)
    {
        Path = path;
        this.drawing = drawing;
        this.atlas = atlas;
        Box = drawing?.Box ?? new(-24, -24, 48, 48);
    }

    // Wraps pixels that already exist.
    internal Picture(Raster raster)
    {
        Path = "";
        Box = raster.Box;
        rasters.Add(raster);
    }

    public string Path { get; }

    /// <summary>The drawing's area in its own units, y up, around its origin.</summary>
    public Box Box { get; }

    public Vector2 Size => Box.Size;

    /// <summary>Whether it can be drawn now, at whatever sharpness.</summary>
    public bool IsReady => rasters.Count > 0;

    /// <summary>The raster for this many pixels per drawing unit, or the closest one until it is made; null before the first.</summary>
    public Raster? At(float density)
    {
        density = ClampDensity(density);
        var best = Best(density);
        // only one job at a time, so that a zoom does not queue every size it passes
        if (atlas != null && lastOrder.IsCompleted && !Fits(best?.Density, density))
            lastOrder = Prepare(density);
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

    /// <summary>Rasterises it for this density; the task completes when it can be drawn.</summary>
    public Task Prepare(float density, int priority = 0)
    {
        density = ClampDensity(density);
        if (atlas == null || Fits(Best(density)?.Density, density))
            return Task.CompletedTask;
        if (drawing != null && Host.Current.HasWindow)
            return Order(density, priority);
        Take(Placeholder.For(Box, density), density);
        return Task.CompletedTask;
    }

    /// <summary>Rasterises it into the cache folder. It then takes no memory until it is seen, and a few milliseconds to appear.</summary>
    public void DrawAhead(float density, int priority = 0)
    {
        density = ClampDensity(density);
        if (drawing == null || !Host.Current.HasWindow || kept.Exists(one => Fits(one, density)))
            return;
        kept.Add(density);
        Background.Run(() => ArtCache.Fill(drawing, density), priority);
    }

    Task Order(float density, int priority)
    {
        int known = kept.FindIndex(one => Fits(one, density));
        if (known >= 0)
            density = kept[known];
        else
            kept.Add(density);
        orders.RemoveAll(order => order.Done.IsCompleted);
        foreach (var order in orders)
            if (order.Priority <= priority && Fits(order.Density, density))
                return order.Done;
        orders.Add((density, priority, Background.Run(() => Rasterise(density), pixels => Take(pixels, density), priority)));
        return orders[^1].Done;
    }

    Pixels Rasterise(float density)
    {
        try
        {
            return ArtCache.Get(drawing!, density);
        }
        catch (Exception error) when (error is not ContentException)
        {
            Log.WarnOnce($"{Path} cannot be drawn: {error.Message}");
            return Placeholder.For(Box, density);
        }
    }

    void Take(Pixels made, float density)
    {
        using var pixels = made;
        var raster = atlas!.Add(pixels.Width, pixels.Height, pixels.Data);
        raster.Density = density;
        raster.Box = new(Box.Left, Box.Top - pixels.Height / density, pixels.Width / density, pixels.Height / density);
        rasters.Add(raster);
    }

    // Clamps the density so that the longer side is at least one pixel, and no more than twice the screen's: only a small part of it
    // would be seen.
    float ClampDensity(float density)
    {
        float side = MathF.Max(Box.Width, Box.Height),
            most = 2 * MathF.Max(Host.Current.ScreenSize.X, Host.Current.ScreenSize.Y);
        return float.MinNumber(float.MaxNumber(density, 1 / side), most / side);
    }

    // Changes when the drawing does.
    internal string Stamp => drawing?.Stamp ?? Path;

    // On any thread, with its origin on the canvas' origin and cut off at its box.
    internal void Draw(SkiaSharp.SKCanvas canvas)
    {
        canvas.Translate(Box.Left, -Box.Top);
        canvas.ClipRect(new(0, 0, Box.Width, Box.Height));
        drawing?.Draw(canvas);
    }

    // A little too sharp does no harm; too coarse shows.
    static bool Fits(float? made, float wanted) => made > wanted * 0.97f && made < wanted * 1.35f;

    static float Misfit(Raster raster, float density) =>
        raster.Density >= density * 0.97f ? raster.Density / density : 2 * density / raster.Density;
}
