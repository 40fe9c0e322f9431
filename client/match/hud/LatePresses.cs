// Takes the presses on controls that have just gone, for example with the legend that they steered. They were meant for the control, and
// would hit whatever is behind it.
public sealed class LatePresses : SingleComponent<LatePresses>
{
    // Behind all other parts of the interface.
    const int Order = -2;

    // Real seconds. Who fights goes on pressing for a while; who has chosen something may have clicked twice, and then means the
    // battlefield.
    const float Patience = 0.8f,
        Longest = 3,
        DoubleClick = 0.35f;

    public static SceneObject Create() =>
        new("Late Presses")
        {
            new Canvas { Order = Order },
            new LatePresses(),
        };

    // Call when the control goes.
    public static void Take(SceneObject control) => Take(control, Patience, Longest);

    // For a control that is pressed once.
    public static void TakeDoubleClick(SceneObject control) => Take(control, DoubleClick, DoubleClick);

    static void Take(SceneObject control, float patience, float longest)
    {
        if (instance is not { IsRunning: true } taker || Canvas.Of(control) is not { } canvas)
            return;
        var area = control.Rect.Placed(control.Matrix);
        Vector2 low = canvas.ToScreen(area.Min) / Interface.Scale,
            size = canvas.ToScreen(area.Max) / Interface.Scale - low;
        var late = new LatePress { patience = patience, longest = longest };
        taker.Owner.Add(new SceneObject(control.Name, Place.BottomLeft(low.X, low.Y, size.X, size.Y)) { new TouchArea(), late });
    }
}
