namespace Engine;

/// <summary>A drawing as pixels on a texture.</summary>
public sealed class Raster
{
    internal Raster(AtlasPage page, Box spots)
    {
        Page = page;
        Spots = spots;
    }

    internal AtlasPage Page { get; }

    public int Texture => Page.Texture;

    /// <summary>Its texture coordinates, from 0 to 1.</summary>
    public Box Spots { get; }

    /// <summary>The part of the drawing that it shows, in drawing units, y up.</summary>
    public Box Box { get; internal set; }

    /// <summary>Pixels for each drawing unit.</summary>
    public float Density { get; internal set; }

    // Fully opaque, except perhaps for its last row and column.
    internal bool IsOpaque { get; init; }

    internal float LastUsed { get; set; }

    internal bool IsGone => Page.Texture == 0;
}
