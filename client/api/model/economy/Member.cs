/*
 * Describes one user's membership as nullable API fields; the expiry date stays an unparsed
 * string.
 */
namespace Quorvale.Api.Model;

public class Member : ApiRecord
{
    public string? ExpiryDate { get; set; }
    public bool? IsActive { get; set; }
    public string? Store { get; set; }
    public string? SubscriptionId { get; set; }
    public string? UserKey { get; set; }
    public string? Username { get; set; }
}
