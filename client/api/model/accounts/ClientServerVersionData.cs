namespace Quorvale.Api.Model;

// The versions that a player uses.
public class ClientServerVersionData : ApiRecord
{
    public string? Client { get; set; }
    public string? GameServer { get; set; }
    public string? Api { get; set; }
}
