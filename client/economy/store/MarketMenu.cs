/// <summary>The market's room: the store's backdrop when the player has come in through the building.</summary>
public sealed class MarketMenu : Menu
{
    public static SceneObject Create()
    {
        var market = new SceneObject("Market", Place.Fill())
        {
            new MarketMenu(),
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

    // Closes together with the store's frame.
    protected override void Deactivated() => CloseMenu();
}
