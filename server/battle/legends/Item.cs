namespace Quorvale.Battlefield;

// An item in a legend's bag. If bought away from the base, it is not usable until the legend's next visit there.
sealed record Item(ItemRules Rules)
{
    public bool IsUsable { get; set; }

    // The items that it was made of. They serve until it is usable, so that nobody is weaker for a purchase.
    public IReadOnlyList<Item> Parts { get; init; } = [];

    public IEnumerable<Item> Serving => IsUsable ? [this] : Parts.SelectMany(part => part.Serving);
}
