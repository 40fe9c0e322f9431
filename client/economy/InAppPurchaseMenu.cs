/// The store.
public class InAppPurchaseMenu : OverlayContentMenu
{
    /// <summary>
    /// Has no effect, so CurrencyDisplay.OpenShop leaves the screen as it is.
    /// </summary>
    public static void Show() { }

    public static void ShowOnCoins() { }
}
