namespace Quorvale.Api.Model;

// Something that the test store sells.
public class StoreProduct : ApiRecord
{
    public string? StoreId { get; set; }
    public decimal? Price { get; set; }
    public string? PriceText { get; set; }

    // How long a subscription lasts.
    public int? Days { get; set; }

    // Only for what the player has had today already.
    public int? SecondsToNextSale { get; set; }
}
