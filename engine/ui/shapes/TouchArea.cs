namespace Engine;

/// <summary>An invisible shape that pointers hit: a tap area larger than its picture, or a blocker behind a window.</summary>
public sealed class TouchArea : Shape
{
    public TouchArea() => IsTouchable = true;

    protected internal override void Draw(Painter painter) { }
}
