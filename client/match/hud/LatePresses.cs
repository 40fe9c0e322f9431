// Takes the presses on controls that have just gone, for example with the legend that they steered. They were meant for the control, and
// would hit whatever is behind it.
public sealed class LatePresses : SingleComponent<LatePresses>
{
    // Behind all other parts of the interface.
    const int Order = -2;

    public static SceneObject Create() =>
        new("Late Presses")
        {
            new Canvas { Order = Order },
            new LatePresses(),
        };

    // Call when the control goes.
    public static void Take(SceneObject control)
    {
        if (instance is not { IsRunning: true } taker || Canvas.Of(control) is not { } canvas)
            return;
        var area = control.Rect.Placed(control.Matrix);
        Vector2 low = canvas.ToScreen(area.Min) / Interface.Scale,
            size = canvas.ToScreen(area.Max) / Interface.Scale - low;
        taker.Owner.Add(new SceneObject(control.Name, Place.BottomLeft(low.X, low.Y, size.X, size.Y)) { new TouchArea(), new LatePress() });
    }
}
