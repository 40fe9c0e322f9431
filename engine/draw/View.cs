namespace Engine;

/// <summary>Maps positions to the screen or a texture: the matrix to clip space and the pixels per unit.</summary>
public readonly record struct View(Matrix4x4 Matrix, float PixelsPerUnit, Box Region)
{
    /// <summary>A target made by <c>IGraphics.CreateTarget</c>, 0 for the screen.</summary>
    public int Target { get; init; }
    public int TargetWidth { get; init; }

    /// <summary>The colour with which the target is cleared first, if any.</summary>
    public Color? Clear { get; init; }
}
