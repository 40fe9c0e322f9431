namespace Quorvale.Api.Model;

// A game server with its matches. The counts are sent as strings, as in `GameServer`.
public class GameServerAdminInfo : ApiRecord
{
    public string? Ip { get; set; }
    public string? NumUsers { get; set; }
    public string? MaxUsers { get; set; }
    public string? LastHeartBeat { get; set; }
    public string? Version { get; set; }
    public string? Hostname { get; set; }
    public string? NumRooms { get; set; }
    public bool? WasUnhealthy { get; set; }
    public bool? HasDNSMapping { get; set; }
    public List<Match>? Matches { get; set; }
}
