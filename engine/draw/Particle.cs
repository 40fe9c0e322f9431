namespace Engine;

/// <summary>The state of one live particle.</summary>
public struct Particle
{
    /// <summary>In world space, or in local space with <c>IsLocal</c>. The velocity excludes gravity.</summary>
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
