namespace Quorvale.Api.Model;

// The code that moves an account to another device.
public class LinkResponses : ApiRecord
{
    public string? Code { get; set; }
}
