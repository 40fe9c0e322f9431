namespace Quorvale.Api.Model;

// What a game server says of a running match.
public class MatchHeartBeat : ApiRecord
{
    public int? TeamAUnitsKilled { get; set; }
    public int? TeamBUnitsKilled { get; set; }
    public int? NumSpectators { get; set; }
}
