/*
 * Holds its counts as numbers, whereas `GameServer` has the same counts as strings, so copying
 * between the two needs a conversion.
 */
namespace Quorvale.Api.Model;

// A game server's report of its own state.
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
