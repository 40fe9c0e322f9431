namespace Quorvale.Battlefield;

// An item in a legend's bag. If bought away from the base, it is not usable until the legend's next visit there.
sealed record Item(ItemRules Rules)
{
    public bool IsUsable { get; set; }
}
