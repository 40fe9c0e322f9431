namespace Quorvale.Api.Model;

// A game server's report of a finished match.
public class MatchEndData : ApiRecord
{
    public string? WinningLoadout { get; set; }
    public string? ReasonForEnding { get; set; }
    public string? StackTrace { get; set; }
    public List<MatchEndPlayerStats>? Players { get; set; }
}
