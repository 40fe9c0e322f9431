/*
 * Wraps the profiles that a user search found, null until set.
 */
namespace Quorvale.Api.Model;

public class SearchResponse : ApiRecord
{
    public List<Profile>? Users { get; set; }
}
