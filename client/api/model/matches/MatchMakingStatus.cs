/*
 * Carries the state of a wait in the matchmaking queue; null marks a value as unset, distinct from
 * zero or false.
 */
namespace Quorvale.Api.Model;

public class MatchMakingStatus : ApiRecord
{
    public bool? IsInQueue { get; set; }
    public int? NumberInQueue { get; set; }
    public int? SecondsInQueue { get; set; }

    // In seconds.
    public double? ExpectedWaitTime { get; set; }
}
