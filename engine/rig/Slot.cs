namespace Engine;

/// <summary>A place in the drawing order of a figure.</summary>
public sealed class Slot
{
    internal Slot(string name) => Name = name;

    public string Name { get; }

    /// <summary>Multiplies the colour that the animation gives it.</summary>
    public Color Color { get; set; } = Color.White;

    internal void Reset() => Color = Color.White;
}
