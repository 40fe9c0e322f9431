/// <summary>Something that is sold for money. <c>Id</c> is the game's name for it, <c>StoreId</c> the store's.</summary>
public sealed record Product(string Id, string? StoreId, string Name, ProductKind Kind)
{
    // The following values come from the store.
    public decimal Price { get; init; }
    public string PriceText { get; init; } = "";
    public int? Days { get; init; }

    /// <summary>For what the player has had today already.</summary>
    public DateTime? NextSale { get; init; }
}
