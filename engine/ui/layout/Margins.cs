namespace Engine;

public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public Margins(float all)
        : this(all, all, all, all) { }

    public Margins(float across, float down)
        : this(across, down, across, down) { }

    /// <summary>Both together, across (0) or down (1).</summary>
    public float Along(int axis) => axis == 0 ? Left + Right : Top + Bottom;

    public static Margins operator *(Margins margins, float scale) =>
        new(margins.Left * scale, margins.Top * scale, margins.Right * scale, margins.Bottom * scale);
}
