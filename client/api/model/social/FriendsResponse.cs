/*
 * Holds the player's social lists and tells, by comparing keys, how another player stands to them.
 */
namespace Quorvale.Api.Model;

// Friends, requests to the player and requests from the player.
public class FriendsResponse : ApiRecord
{
    public List<Friend>? Friends { get; set; }
    public List<FriendRequest>? FriendRequests { get; set; }
    public List<FriendRequest>? FriendRequestsSent { get; set; }

    /// <summary>
    /// A missing list makes `?.Exists` return null, which `== true` turns into false.
    /// </summary>
    public bool IsFriend(Profile player) => Friends?.Exists(friend => friend.UserKey == player.Key) == true;

    /// <summary>
    /// Looks at sent requests only; one received from that player does not count.
    /// </summary>
    public bool IsAsked(Profile player) => FriendRequestsSent?.Exists(request => request.UserKeyWhoReceivedRequest == player.Key) == true;
}
