namespace Quorvale.Api.Model;

// A game server's report of a running match.
public class MatchHeartBeat : ApiRecord
{
    public int? TeamAUnitsKilled { get; set; }
    public int? TeamBUnitsKilled { get; set; }
    public int? NumSpectators { get; set; }
}
