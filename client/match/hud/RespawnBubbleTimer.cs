/// Tells when the selected legend comes back.
public class RespawnBubbleTimer : Component
{
    public void SetupRespawnBubble(Unit? unit) { }
}
