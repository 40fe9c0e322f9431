/*
 * Wraps `Block` entries; a null list is unset, an empty one blocks nobody.
 */
namespace Quorvale.Api.Model;

public class BlockedUsersData : ApiRecord
{
    public List<Block>? BlockedUsers { get; set; }
}
