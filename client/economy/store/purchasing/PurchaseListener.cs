/// <summary>What the purchasing service reports, on the main thread. Each purchase ends in <c>Completed</c> or <c>Failed</c>.</summary>
public sealed record PurchaseListener(
    Action<PurchasingService> Initialized,
    Action InitializationFailed,
    Action<Product> Completed,
    Action<Product> Failed
);
