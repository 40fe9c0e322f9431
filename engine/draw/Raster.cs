namespace Engine;

/// A drawing as pixels on a texture.
public sealed class Raster
{
    internal Raster(AtlasPage page, Box spots) => (Page, Spots) = (page, spots);

    internal AtlasPage Page { get; }

    public int Texture => Page.Texture;

    /// Where it lies on the texture, from 0 to 1.
    public Box Spots { get; }

    /// The part of the drawing that it shows, in drawing units, y up.
    public Box Box { get; internal set; }

    /// Pixels for each drawing unit.
    public float Density { get; internal set; }

    /// Nothing shines through, but perhaps at its very edge.
    internal bool IsOpaque { get; init; }

    internal float LastUsed { get; set; }

    internal bool IsGone => Page.Texture == 0;
}
