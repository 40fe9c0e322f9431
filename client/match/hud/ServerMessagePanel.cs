/// The banner with messages to all.
public class ServerMessagePanel : Component
{
    public void Init(string message, float timeToShowFor) { }
}
