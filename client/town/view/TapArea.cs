using Quorvale.Ui;

// Lets players tap something that stands in the town.
static class TapArea
{
    // The box is in game units, relative to the parent.
    public static SceneObject Create(string name, Box box, Action tapped) =>
        new(name, Place.Center(box.Center.X, box.Center.Y, box.Width, box.Height))
        {
            new Canvas(CanvasKind.World),
            new TouchArea(),
            new QuorvaleButton(tapped),
            new DragsTown(),
        };
}
