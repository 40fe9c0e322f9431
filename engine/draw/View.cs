namespace Engine;

/// How positions come to the screen, or into a texture: the matrix to clip space and the size that one unit gets.
public readonly record struct View(Matrix4x4 Matrix, float PixelsPerUnit, Box Region)
{
    /// A target made by `IGraphics.CreateTarget`, 0 for the screen.
    public int Target { get; init; }
    public int TargetWidth { get; init; }

    /// Fills the region first.
    public Color? Clear { get; init; }
}
