namespace Quorvale.Api.Model;

// What a game server says of itself.
public class HeartBeatData : ApiRecord
{
    public string? Hostname { get; set; }
    public string? Ip { get; set; }
    public int? NumUsers { get; set; }
    public int? MaxUsers { get; set; }
    public string? Version { get; set; }
    public double? MemoryUsed { get; set; }
    public double? MemoryTotal { get; set; }
    public int? NumRooms { get; set; }
    public double? Cpu { get; set; }
}
