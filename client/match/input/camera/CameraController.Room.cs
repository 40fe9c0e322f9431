// How far the camera may go, and the map by which the player drags it.
public sealed partial class CameraController
{
    // The battlefield's corners are empty: the view stays in a diamond that reaches so far from the middle.
    const float DiamondReach = 0.6f;

    // How much of the legends' cards may hide the battlefield.
    const float CardShare = 0.8f;

    static readonly Vector2 middle = new(0.5f);

    // Lies over the whole view; its content is as large as the battlefield.
    public required ScrollView gameViewScrollRect;
    public required Box map;

    // Where the middle of the view may be, and for which view.
    Box cameraBoundsExcludingHud;
    (float Width, Vector2 Screen) fitted;

    // Goes there, or as near as it may.
    public void SetPosition(Vector2 point)
    {
        var room = cameraBoundsExcludingHud;
        var share = WithinDiamond((Vector2.Clamp(point, room.Min, room.Max) - room.Min) / room.Size);
        gameViewScrollRect.Position = share;
        MoveScreenToScrollPosition(share);
    }

    void GameViewScrolled(Vector2 share)
    {
        if (UserInterface.instance?.followUnit != null)
            return; // it only went along
        var allowed = WithinDiamond(share);
        if (allowed != share)
            gameViewScrollRect.Position = allowed;
        MoveScreenToScrollPosition(allowed);
    }

    void MoveScreenToScrollPosition(Vector2 share) =>
        Owner.Position = new(cameraBoundsExcludingHud.Min + cameraBoundsExcludingHud.Size * share, Owner.Position.Z);

    static Vector2 WithinDiamond(Vector2 share)
    {
        var away = share - middle;
        float far = MathF.Abs(away.X) + MathF.Abs(away.Y);
        return far <= DiamondReach ? share : middle + away * (DiamondReach / far);
    }

    // For a new view, and for wider cards beside it.
    public void UpdateGameViewScrollRect()
    {
        var screen = Host.Current.ScreenSize;
        fitted = (currentScreenWidthInGameUnits, screen);
        var view = camera.Region.Size;
        float cards = (Hud.instance?.hudUnitSelectMenu?.cardWidth ?? 0) * Interface.Scale / camera.PixelsPerUnit * CardShare;
        cameraBoundsExcludingHud = new(map.Min + view / 2, Vector2.Max(map.Size - view + new Vector2(cards, 0), new(0.01f)));
        gameViewScrollRect.Owner.Place!.Size = screen / Interface.Scale;
        gameViewScrollRect.Content.Place!.Size = (cameraBoundsExcludingHud.Size * camera.PixelsPerUnit + screen) / Interface.Scale;
        SetPosition(Place);
    }
}
