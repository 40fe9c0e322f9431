namespace Quorvale.Api.Model;

// The versions with which a player plays.
public class ClientServerVersionData : ApiRecord
{
    public string? Client { get; set; }
    public string? GameServer { get; set; }
    public string? Api { get; set; }
}
