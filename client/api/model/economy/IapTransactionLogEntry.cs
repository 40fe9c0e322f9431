/*
 * Records one purchase with its buyer, its store data and the pack, which is present both as
 * IapKey and as the object Iap.
 */
namespace Quorvale.Api.Model;

// A purchase of a pack, as the platform store reported it.
public class IapTransactionLogEntry : ApiRecord
{
    public string? Key { get; set; }
    public string? UserKey { get; set; }
    public int? PurchaseStateGooglePlay { get; set; }
    public string? Username { get; set; }
    public string? IapKey { get; set; }
    /// <summary>
    /// Null is possible besides true and false, so compare with true before treating a purchase as
    /// verified.
    /// </summary>
    public bool? Verified { get; set; }
    public string? DateCreated { get; set; }
    public string? TransactionId { get; set; }
    public string? PurchaseToken { get; set; }
    public string? StoreId { get; set; }
    public bool? CanBeReclaimed { get; set; }
    public Iap? Iap { get; set; }
}
