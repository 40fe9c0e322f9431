/*
 * Describes a pack by its own Id, its ids in two platform stores, and its contents.
 */
namespace Quorvale.Api.Model;

// A pack in the store.
public class Iap : ApiRecord
{
    public string? Name { get; set; }
    public string? Id { get; set; }
    public string? Description { get; set; }

    public string? GooglePlayStoreId { get; set; }
    public string? IosStoreId { get; set; }

    /// <summary>
    /// Contents can be given as amounts here and as entries in Rewards, so a reader has to consider
    /// both.
    /// </summary>
    public int? Gems { get; set; }
    public int? Coins { get; set; }
    public int? Lootboxes { get; set; }
    public List<LootBoxReward>? Rewards { get; set; }
}
