// The store.
public static class InAppPurchaseMenu
{
    public static void Show() => TownDoors.StayClosed("shop");

    public static void ShowOnCoins() => Show();
}
