namespace Quorvale.Api.Model;

// A user who may not play for a while.
public class Block : ApiRecord
{
    public string? UserKey { get; set; }
    public string? Username { get; set; }
    public string? Expiry { get; set; }
    public string? IpAddress { get; set; }
}
