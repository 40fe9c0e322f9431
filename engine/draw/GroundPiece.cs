namespace Engine;

/// <summary>A drawing that lies flat on the ground, with its origin at <c>Place</c>.</summary>
public readonly record struct GroundPiece(Picture Picture, Vector2 Place, float Scale = 1, bool IsMirrored = false)
{
    internal Box Area(float unitsPerUnit)
    {
        var (low, high) = (Picture.Box.Min * Scale / unitsPerUnit, Picture.Box.Max * Scale / unitsPerUnit);
        return IsMirrored ? new(Place + new Vector2(-high.X, low.Y), high - low) : new(Place + low, high - low);
    }
}
