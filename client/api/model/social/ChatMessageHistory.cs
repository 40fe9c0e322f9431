/*
 * Wraps chat messages in a list whose order nothing here enforces.
 */
namespace Quorvale.Api.Model;

public class ChatMessageHistory : ApiRecord
{
    public List<ChatMessage>? Chat { get; set; }
}
