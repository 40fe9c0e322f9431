/// What others say.
public class ChatOutputPanel : Component
{
    public void QueueMessage(string message, string username) { }
}
