/*
 * Describes a request between two users by their keys; `FriendsResponse.IsAsked` looks for the
 * receiver's key among the sent ones.
 */
namespace Quorvale.Api.Model;

public class FriendRequest : ApiRecord
{
    public string? UserKeyWhoSentRequest { get; set; }
    public string? UserKeyWhoReceivedRequest { get; set; }
    public string? DateCreated { get; set; }
    public string? Key { get; set; }

    // The other player.
    public Profile? Profile { get; set; }
}
