/// <summary>
/// Sorts the store's products into consumables and subscriptions.
/// </summary>
public enum ProductKind
{
    Consumable,
    Subscription,
}
