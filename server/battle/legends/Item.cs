namespace Quorvale.Battlefield;

// A thing in a legend's bag. Bought far from the base, it comes into its hands at the next visit.
sealed record Item(ItemRules Rules)
{
    public bool IsAtHand { get; set; }
}
