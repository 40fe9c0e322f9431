/*
 * Draws the ground from a grid of square tiles that are rasterised on demand at the density of the
 * view. Draw goes through the tiles in view and a ring around them, requests those that are not
 * sharp enough, and fills gaps from the coarse copy, which serves alone when the view is zoomed
 * out. Prepare starts the same work ahead of time. Destroyed gives up the tiles and the copy.
 */
namespace Engine;

/// <summary>Large scenery made of flat drawings, rasterised in tiles at screen resolution.</summary>
/// <remarks>Tiles are made in the background, nearest first. A coarse copy of the whole ground shows until a tile is ready.</remarks>
public sealed class Ground : Drawable
{
    const float TileSize = 4;

    // Above this count, tiles that are out of sight are dropped.
    const int MostTiles = 40;

    readonly Dictionary<(int X, int Y), GroundTile> tiles = [];
    readonly Landscape landscape;
    Raster? copy;
    Task? copying;

    /// <summary><c>area</c> is the ground's full extent, in game units relative to the object.</summary>
    public Ground(IReadOnlyList<GroundPiece> pieces, Box area)
    {
        landscape = new(pieces, area);
        Area = area;
    }

    public Box Area { get; }

    /// <summary>Pixels for each game unit of the coarse copy.</summary>
    public float CopyDensity { get; init; } = 24;

    /// <summary>Stays at full resolution when the host draws everything else with less detail.</summary>
    public bool KeepsDetail { get; set; }

    public override Box Bounds => new(Area.Min + new Vector2(Owner.X, Owner.Y), Area.Size);

    /// <summary>Rasterises the region that will be seen first.</summary>
    public Task Prepare(Box region, float density)
    {
        var parts = new List<Task> { PrepareCopy() };
        var (left, bottom, right, top) = TilesIn(region);
        for (int y = bottom; y <= top; y++)
        for (int x = left; x <= right; x++)
            parts.Add(TileAt(x, y).Make(landscape, density, 0));
        return Task.WhenAll(parts);
    }

    /// <summary>
    /// Activated and Prepare both come here; the stored task makes the work start only once.
    /// </summary>
    Task PrepareCopy() => copying ??= Background.Run(() => landscape.Rasterise(Area, CopyDensity), TakeCopy, -1);

    void TakeCopy(Pixels made)
    {
        using var pixels = made;
        // The ground may be destroyed while its copy is being made, and a texture uploaded after
        // that would never be deleted.
        if (!IsDestroyed)
            copy = GroundTile.Upload(pixels);
    }

    protected internal override void Activated()
    {
        base.Activated();
        _ = PrepareCopy();
    }

    protected internal override void Destroyed()
    {
        foreach (var tile in tiles.Values)
            tile.Forget();
        copy?.Page.Delete();
    }

    protected internal override void Draw(Painter painter)
    {
        var region = painter.View.Region;
        region = new(region.Min - new Vector2(Owner.X, Owner.Y), region.Size);
        // Camera.View has already multiplied the density by Detail, so the division takes it out
        // again.
        float density = painter.View.PixelsPerUnit / (KeepsDetail ? Host.Current.Detail : 1);
        // With the default of 24 the copy serves up to 30 pixels per unit, so it is stretched by a
        // quarter at most.
        if (density <= CopyDensity * 1.25f)
        {
            DrawCopy(painter, Area);
            return;
        }
        var (left, bottom, right, top) = TilesIn(region);
        var middle = new Vector2(left + right, bottom + top) / 2;
        for (int y = bottom - 1; y <= top + 1; y++)
        for (int x = left - 1; x <= right + 1; x++)
        {
            if (!TileBox(x, y).Overlaps(Area))
                continue;
            var tile = TileAt(x, y);
            tile.LastUsed = Time.Real;
            bool isSeen = x >= left && x <= right && y >= bottom && y <= top;
            // The distance is counted in tiles, and 4 is added outside the view. With tiles 0 to 3
            // across and 0 to 1 up in view, the middle is (1.5, 0.5): tile (0, 0) gets 1, and tile
            // (-1, 0) gets 2 + 4 = 6.
            if (!tile.IsSharp(density))
                _ = tile.Make(landscape, density, (int)Vector2.Distance(new(x, y), middle) + (isSeen ? 0 : 4));
            if (!isSeen)
                continue;
            if (tile.Raster is { } raster)
                painter.Quad(raster.Texture, Owner.Matrix, TileBox(x, y), tile.Spots, uint.MaxValue);
            else
                DrawCopy(painter, TileBox(x, y));
        }
        if (tiles.Count > MostTiles)
            ForgetOldest();
    }

    void DrawCopy(Painter painter, Box part)
    {
        if (copy == null)
            return;
        var low = Vector2.Max(part.Min, Area.Min);
        var high = Vector2.Min(part.Max, Area.Max);
        var spot = new Vector2(low.X - Area.Left, Area.Top - high.Y) / Area.Size;
        painter.Quad(copy.Texture, Owner.Matrix, new(low, high - low), new(spot, (high - low) / Area.Size), uint.MaxValue);
    }

    void ForgetOldest()
    {
        (int, int) oldest = default;
        // Starting from now leaves out the tiles that this Draw has just marked, so the count can
        // stay above MostTiles.
        float time = Time.Real;
        foreach (var (place, tile) in tiles)
            if (tile.LastUsed < time && tile.Raster != null)
            {
                oldest = place;
                time = tile.LastUsed;
            }
        // If no tile was found, time is unchanged and oldest is still (0, 0), which may be a tile
        // in use.
        if (time < Time.Real && tiles.Remove(oldest, out var gone))
            gone.Forget();
    }

    (int Left, int Bottom, int Right, int Top) TilesIn(Box region) =>
        (
            (int)MathF.Floor(region.Left / TileSize),
            (int)MathF.Floor(region.Bottom / TileSize),
            (int)MathF.Floor(region.Right / TileSize),
            (int)MathF.Floor(region.Top / TileSize)
        );

    /// <summary>
    /// Tile (-1, 0) spans -4 to 0 across, which is why TilesIn rounds down and not towards zero.
    /// </summary>
    static Box TileBox(int x, int y) => new(x * TileSize, y * TileSize, TileSize, TileSize);

    GroundTile TileAt(int x, int y)
    {
        if (!tiles.TryGetValue((x, y), out var tile))
            tiles[(x, y)] = tile = new(TileBox(x, y));
        return tile;
    }
}
