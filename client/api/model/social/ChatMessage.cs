namespace Quorvale.Api.Model;

// One message in the social hall.
public class ChatMessage : ApiRecord
{
    public string? User { get; set; }
    public string? Message { get; set; }
    public string? Username { get; set; }
    public string? Date { get; set; }
}
