/// <summary>The market's room. It lies behind the store's shelves for those who came in by the market's door.</summary>
public sealed class MarketMenu : Menu
{
    // Rasterised after the town's own pictures.
    const int RoomPriority = 9;

    public static SceneObject Create()
    {
        var room = Pictures.Get("art/town/interiors/market.svg");
        var screen = Host.Current.ScreenSize / room.Size;
        room.DrawAhead(MathF.Max(screen.X, screen.Y), RoomPriority);
        var market = new SceneObject("Market", Place.Fill())
        {
            new MarketMenu(),
            new RoomAmbience("market"),
            new SceneObject("Room", Place.Center(1280, 720)) { new Image(room), new CoversScreen() },
            new SceneObject("Shade", Place.Fill()) { new Image { Color = Palette.Night.Fade(0.65f) } },
        };
        market.Active = false;
        return market;
    }

    public static void Enter()
    {
        InAppPurchaseMenu.Show();
        InAppPurchaseMenu.instance?.overlayMenu!.Owner.FindBelow<MarketMenu>(withInactive: true)!.ShowMenu();
    }

    // The store's frame has closed.
    protected override void Deactivated() => CloseMenu();
}
