namespace Engine;

/// <summary>How positions come to the screen, or into a texture: the matrix to clip space and the size that one unit gets.</summary>
public readonly record struct View(Matrix4x4 Matrix, float PixelsPerUnit, Box Region)
{
    /// <summary>A target made by <c>IGraphics.CreateTarget</c>, 0 for the screen.</summary>
    public int Target { get; init; }
    public int TargetWidth { get; init; }

    /// <summary>Fills the region first.</summary>
    public Color? Clear { get; init; }
}
