namespace Quorvale.Api.Model;

// The plain answer to an action.
public class StatusResponse : ApiRecord
{
    public bool? Success { get; set; }
    public string? Message { get; set; }
}
