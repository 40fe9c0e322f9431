// The camera's bounds, and the scroll view by which the player drags it.
public sealed partial class CameraController
{
    // The battlefield's corners are empty, so the view stays inside a diamond that extends this far from the middle.
    const float DiamondReach = 0.6f;

    // The fraction of the legend cards' width by which the camera may move past the map's edge.
    const float CardShare = 0.8f;

    static readonly Vector2 middle = new(0.5f);

    // Covers the whole view; its content is as large as the battlefield.
    public required ScrollView gameViewScrollRect;
    public required Box map;

    // The bounds for the view's centre, and the view size that they were computed for.
    Box cameraBoundsExcludingHud;
    (float Width, Vector2 Screen) fitted;

    // Moves to the point, clamped to the bounds.
    public void SetPosition(Vector2 point)
    {
        var share = ShareOf(point);
        gameViewScrollRect.Position = share;
        MoveScreenToScrollPosition(share);
    }

    Vector2 ShareOf(Vector2 point)
    {
        var bounds = cameraBoundsExcludingHud;
        return WithinDiamond((Vector2.Clamp(point, bounds.Min, bounds.Max) - bounds.Min) / bounds.Size);
    }

    Vector2 WithinBounds(Vector2 point) => PlaceAt(ShareOf(point));

    void GameViewScrolled(Vector2 share)
    {
        if (UserInterface.instance?.followUnit != null)
            return; // the scroll came from following the unit, not from a drag
        var allowed = WithinDiamond(share);
        if (allowed != share)
            gameViewScrollRect.Position = allowed;
        MoveScreenToScrollPosition(allowed);
    }

    void MoveScreenToScrollPosition(Vector2 share) => Owner.Position = new(PlaceAt(share), Owner.Position.Z);

    Vector2 PlaceAt(Vector2 share) => cameraBoundsExcludingHud.Min + cameraBoundsExcludingHud.Size * share;

    static Vector2 WithinDiamond(Vector2 share)
    {
        var away = share - middle;
        float distance = MathF.Abs(away.X) + MathF.Abs(away.Y);
        return distance <= DiamondReach ? share : middle + away * (DiamondReach / distance);
    }

    // Call when the view's size or the width of the legend cards changes.
    public void UpdateGameViewScrollRect()
    {
        var screen = Host.Current.ScreenSize;
        fitted = (currentScreenWidthInGameUnits, screen);
        var view = camera.Region.Size;
        float cards = (Hud.instance?.hudUnitSelectMenu?.cardWidth ?? 0) * Interface.Scale / camera.PixelsPerUnit * CardShare;
        cameraBoundsExcludingHud = new(map.Min + view / 2, Vector2.Max(map.Size - view + new Vector2(cards, 0), new(0.01f)));
        gameViewScrollRect.Owner.Place!.Size = screen / Interface.Scale;
        gameViewScrollRect.Content.Place!.Size = (cameraBoundsExcludingHud.Size * camera.PixelsPerUnit + screen) / Interface.Scale;
        if (UserInterface.instance?.followUnit == null)
            SetPosition(Place);
    }
}
