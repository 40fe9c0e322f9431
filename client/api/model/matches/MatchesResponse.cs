/*
 * Wraps a list of matches, which is null, not empty, until set.
 */
namespace Quorvale.Api.Model;

public class MatchesResponse : ApiRecord
{
    public List<Match>? Matches { get; set; }
}
