namespace Quorvale.Api.Model;

public class ChatSendData : ApiRecord
{
    public string? Message { get; set; }
}
