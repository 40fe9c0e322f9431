namespace Engine;

public struct Particle
{
    /// <summary>In the world, or in the object's own space when they move with it. What gravity adds to the velocity is left out.</summary>
    public Vector2 Position,
        Velocity;
    public float Age,
        Life,
        Size,
        Angle,
        Spin;

    /// <summary>Where it began on its orbit, from 0 to 1.</summary>
    public float Phase;
    public Color Color;
    public int Picture;
}
