namespace Quorvale.Api.Model;

// A game server as the REST server lists it. The counts are sent as strings.
public class GameServer : ApiRecord
{
    public string? Ip { get; set; }
    public string? NumUsers { get; set; }
    public string? MaxUsers { get; set; }
    public string? LastHeartBeat { get; set; }
    public string? Version { get; set; }
    public string? Hostname { get; set; }
    public string? NumRooms { get; set; }
    public bool? HasDNSMapping { get; set; }
    public bool? IsActive { get; set; }
    public string? Zone { get; set; }
}
