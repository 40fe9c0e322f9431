/// <summary>A bar of coins and gems. <c>Purse</c> builds it.</summary>
sealed class CurrencyDisplay : Component
{
    public required Counter coinText,
        gemsText;

    /// <summary>
    /// Fills the bar on activation, so that no old amounts are seen before the first step.
    /// </summary>
    protected override void Activated() => Show();

    protected override void Step() => Show();

    void Show()
    {
        // Polled from the queues, whose shown amount grows as each CurrencyChangeBlock receives
        // its shares.
        coinText.Amount = CurrencyQueueController.coinsCurrencyQueue.GetAmountToShow();
        gemsText.Amount = CurrencyQueueController.gemsCurrencyQueue.GetAmountToShow();
    }

    public static void OpenShop() => InAppPurchaseMenu.Show();

    public static void OpenShopCoins() => InAppPurchaseMenu.ShowOnCoins();
}
