namespace Engine;

/// <summary>Distances from the four edges of a rectangle.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public Margins(float all)
        : this(all, all, all, all) { }

    public Margins(float across, float down)
        : this(across, down, across, down) { }

    /// <summary>The sum of both margins along an axis: 0 is horizontal, 1 vertical.</summary>
    public float Along(int axis) => axis == 0 ? Left + Right : Top + Bottom;

    public static Margins operator *(Margins margins, float scale) =>
        new(margins.Left * scale, margins.Top * scale, margins.Right * scale, margins.Bottom * scale);
}
