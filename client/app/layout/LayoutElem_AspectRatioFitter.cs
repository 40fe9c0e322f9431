// Keeps an element's aspect ratio when a layout decides one of its sides.
public sealed class LayoutElem_AspectRatioFitter : Component
{
    public enum Fitting
    {
        none,
        widthControlsHeight,
        heightControlsWidth,
    }

    public Fitting _alignment;

    // Width over height.
    public float _aspect = 1;
    public required Sizing _layoutElem;

    protected override void Step()
    {
        if (_alignment == Fitting.widthControlsHeight)
            _layoutElem.Min = _layoutElem.Min with { Y = MathF.Truncate(Owner.Size.X) / _aspect };
        else
            _layoutElem.Min = _layoutElem.Min with { X = MathF.Truncate(Owner.Size.Y) * _aspect };
    }
}
