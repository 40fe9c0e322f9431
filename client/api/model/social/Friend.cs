/*
 * Ties a friend's key to a profile; `FriendsResponse.IsFriend` matches on `UserKey`, not on
 * `Profile`.
 */
namespace Quorvale.Api.Model;

public class Friend : ApiRecord
{
    public string? UserKey { get; set; }
    public bool? IsOnline { get; set; }
    public Profile? Profile { get; set; }
}
