/// <summary>What the purchasing service reports, on the main thread. Each purchase ends in <c>Completed</c> or <c>Failed</c>.</summary>
/// <remarks><c>InitializationFailed</c> gets true if the store may only have been out of reach.</remarks>
public sealed record PurchaseListener(
    Action<PurchasingService> Initialized,
    Action<bool> InitializationFailed,
    Action<Product> Completed,
    Action<Product> Failed
);
