namespace Engine;

// Draws glyphs. Unrotated text is snapped to pixels to keep it crisp.
struct GlyphPainter
{
    ChangeDetector growth,
        rise;
    Matrix4x4 grid; // from pixels to the view
    Vector2 origin;
    float density;
    bool isUpright,
        isGrowing,
        isRising;

    // Call once a frame, before `Draw`.
    public void Begin(View view, in Matrix4x4 place)
    {
        density = view.PixelsPerUnit * MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        grid = Matrix4x4.CreateScale(1 / density) * place;
        origin = default;
        var spot = (new Vector2(place.M41, place.M42) - view.Region.Min) * view.PixelsPerUnit;
        isGrowing = growth.Follow(density);
        isRising = rise.Follow(spot.Y);
        isUpright = place.M12 == 0 && place.M21 == 0 && place.M11 > 0 && place.M22 > 0;
        if (!isUpright)
            return;
        var pixel = new Vector2(MathF.Floor(spot.X), MathF.Floor(spot.Y));
        origin = spot - pixel;
        pixel = view.Region.Min + pixel / view.PixelsPerUnit;
        (grid.M41, grid.M42) = (pixel.X, pixel.Y);
    }

    // `baseline` and `drop` count down from the block's upper edge.
    public readonly void Draw(Painter painter, in Glyph glyph, in TextRun run, float baseline, float outline, float drop, Color color)
    {
        float size = run.Size * density,
            x = origin.X + (glyph.X + glyph.Shift.X) * density,
            y = origin.Y + (glyph.Shift.Y - baseline) * density,
            stretch = 1;
        if (size < 1)
            return;
        int quarters = 0;
        if (isGrowing)
            stretch = size / RoundUp(size);
        else if (isUpright)
        {
            int place = (int)MathF.Floor(x * 4 + 0.5f);
            (x, quarters) = (place >> 2, place & 3);
            if (!isRising) // snapping would make moving text jitter against its background
                y = MathF.Floor(y + 0.5f);
        }
        if (GlyphCache.Get(run.Font, glyph.Id, size / stretch, quarters, outline * density / stretch) is not { } raster)
            return;
        var corner = new Vector2(x, y - drop * density) + raster.Box.Min * stretch;
        painter.Quad(raster.Texture, grid, new Box(corner, raster.Box.Size * stretch), raster.Spots, color.Pack());
    }

    // While text is being scaled, only eight sizes per doubling are rasterised.
    static float RoundUp(float size)
    {
        float step = MathF.Pow(2, MathF.Floor(MathF.Log2(size)) - 3);
        return MathF.Ceiling(size / step) * step;
    }
}
