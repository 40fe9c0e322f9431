/// <summary>The market's room. It lies behind the store's shelves for those who came in by the market's door.</summary>
public sealed class MarketMenu : Menu
{
    public static SceneObject Create()
    {
        var market = new SceneObject("Market", Place.Fill())
        {
            new MarketMenu(),
            new RoomAmbience("market"),
            BuildingInterior.CreateBackdrop("market"),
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
