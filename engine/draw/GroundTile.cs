namespace Engine;

// A square of the ground as a texture of its own.
sealed class GroundTile(Box area)
{
    float density,
        making;
    bool isForgotten;

    public Raster? Raster { get; private set; }
    public float LastUsed { get; set; }

    // Texture coordinates, without the one-pixel border that hides seams between tiles.
    public Box Spots { get; private set; }

    public bool IsSharp(float wanted) => MathF.Abs(density - wanted) < 0.02f * wanted || making == wanted;

    public Task Make(Landscape landscape, float wanted, int priority)
    {
        making = wanted;
        var edge = new Vector2(1 / wanted);
        var region = new Box(area.Min - edge, area.Size + 2 * edge);
        return Background.Run(() => Wants(wanted) ? landscape.Rasterise(region, wanted) : null, made => Take(made, wanted), priority);
    }

    // While the job is queued, the scene may end or another density may be requested.
    bool Wants(float ordered) => !isForgotten && making == ordered;

    void Take(Pixels? ready, float made)
    {
        using var pixels = ready;
        if (pixels == null || !Wants(made))
            return;
        Raster?.Page.Delete();
        Raster = Upload(pixels);
        density = made;
        making = 0;
        Spots = new(1f / pixels.Width, 1f / pixels.Height, area.Width * made / pixels.Width, area.Height * made / pixels.Height);
    }

    public void Forget()
    {
        isForgotten = true;
        Raster?.Page.Delete();
    }

    public static Raster Upload(Pixels pixels) => new AtlasPage(pixels.Width, pixels.Height, pixels.Data).Whole;
}
