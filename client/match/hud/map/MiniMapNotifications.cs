/// The pings on the small map. A new one takes the place of the oldest.
public class MiniMapNotifications : Component
{
    public required MiniMapPing[] pings;

    int nextAvaliablePing;

    public static SceneObject Create()
    {
        SceneObject[] pings = [.. Enumerable.Range(0, 6).Select(_ => MiniMapPing.Create())];
        var all = new SceneObject("Pings", Place.Fill()) { new MiniMapNotifications { pings = [.. pings.Select(ping => ping.Find<MiniMapPing>()!)] } };
        foreach (var ping in pings)
            all.Add(ping);
        return all;
    }

    public void NewPing(Vector2 spot, Color color)
    {
        pings[nextAvaliablePing].Show(spot, color);
        nextAvaliablePing = (nextAvaliablePing + 1) % pings.Length;
    }
}
