/// The small map.
public class MiniMap : Component
{
    public void NewMapNotification(Vector2 position, Color? color = null) { }

    public void UpdateMiniMapEntries(int id, Vector2 position, Color color) { }
}
