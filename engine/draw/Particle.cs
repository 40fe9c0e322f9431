namespace Engine;

public struct Particle
{
    /// In the world, or in the object's own space when they move with it.
    public Vector2 Position,
        Velocity;
    public float Age,
        Life,
        Size,
        Angle,
        Spin;
    public Color Color;
    public int Picture;
}
