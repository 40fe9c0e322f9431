using Quorvale.Ui;

// Lets players tap something that stands in the town.
static class TapArea
{
    static readonly Color hoverOutline = Color.White;

    // The box is in game units, relative to the parent.
    public static SceneObject Create(string name, Box box, Action tapped) =>
        new(name, Place.Center(box.Center.X, box.Center.Y, box.Width, box.Height))
        {
            new Canvas(CanvasKind.World),
            new TouchArea(),
            new QuorvaleButton(tapped),
            new DragsTown(),
        };

    // The figure's outline lights up under the pointer.
    public static SceneObject Create(string name, Box box, Figure figure, Action tapped)
    {
        var area = Create(name, box, tapped);
        var line = figure.Skeleton.Contour;
        area.Add(new OnHover(() => figure.Skeleton.Contour = hoverOutline, () => figure.Skeleton.Contour = line));
        return area;
    }
}
