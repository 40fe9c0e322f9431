// The number of loot boxes in a menu's purse.
sealed class LootBoxCount : Component
{
    public required Counter counter;

    protected override void Activated() => Show();

    protected override void Step() => Show();

    void Show() => counter.Amount = CurrencyQueueController.lootBoxCurrencyQueue.GetAmountToShow();
}
