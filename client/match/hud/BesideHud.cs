// Keeps buttons in the world out from under the HUD, which would hide them and take their clicks. Messages come and go, and move nothing.
sealed class BesideHud : Component
{
    Vector3 place;

    protected override void Created() => place = Owner.LocalPosition;

    // In the late step, so that units and camera have already moved.
    protected override void LateStep()
    {
        Owner.LocalPosition = place;
        if (Camera.Main is not { } camera)
            return;
        var inWorld = Owner.Rect.Placed(Owner.Matrix);
        var before = new Box(camera.ToScreen(new(inWorld.Min, 0)), inWorld.Size * camera.PixelsPerUnit);
        var area = before;
        foreach (var part in CoversFight.All)
            if (part is not GivesWay && part.Area is var cover && cover.Overlaps(area))
                area = new(area.Min + WayOut(area, cover), area.Size);
        Owner.Position += new Vector3((area.Min - before.Min) / camera.PixelsPerUnit, 0);
    }

    // The shorter one of those that lead towards the middle of the screen.
    static Vector2 WayOut(in Box area, in Box cover)
    {
        var middle = Host.Current.ScreenSize / 2;
        float across = cover.Center.X > middle.X ? cover.Left - area.Right : cover.Right - area.Left,
            up = cover.Center.Y > middle.Y ? cover.Bottom - area.Top : cover.Top - area.Bottom;
        return MathF.Abs(across) < MathF.Abs(up) ? new(across, 0) : new(0, up);
    }
}
