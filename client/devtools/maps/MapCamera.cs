// The view of a map: drag the ground to move it, turn the wheel to come closer.
sealed class MapCamera : Component, IDraggable, IWheelable
{
    const float Nearest = 4,
        ZoomPerNotch = 0.85f;

    public required Camera camera;

    // The map's extent in game units.
    public required Box map;

    // How much of the screen is covered at the right and at the top, in interface units.
    public Vector2 covered;

    protected override void Created()
    {
        camera.HalfHeight = Farthest;
        Move(covered * Interface.Scale / 2 / camera.PixelsPerUnit);
    }

    // The half height of the view at which the whole map fits into the uncovered part of the screen.
    float Farthest
    {
        get
        {
            var free = Host.Current.ScreenSize - covered * Interface.Scale;
            return MathF.Max(map.Height / free.Y, map.Width / free.X) * Host.Current.ScreenSize.Y / 2;
        }
    }

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press) => Move(-press.Step / camera.PixelsPerUnit);

    void IDraggable.DragEnded(Press press) { }

    // What is under the pointer stays there.
    void IWheelable.Wheeled(float notches)
    {
        var before = camera.ToWorld(Input.PointerPosition);
        camera.HalfHeight = Math.Clamp(camera.HalfHeight * MathF.Pow(ZoomPerNotch, notches), Nearest, Farthest);
        Move((before - camera.ToWorld(Input.PointerPosition)).AsVector2());
    }

    void Move(Vector2 way)
    {
        var place = camera.Owner.Position.AsVector2() + way;
        camera.Owner.Position = new(Vector2.Clamp(place, map.Min, map.Max), camera.Owner.Position.Z);
    }
}
