// The minimap's pings. A new one reuses the oldest.
public class MiniMapNotifications : Component
{
    const int maxPings = 6;

    public required MiniMapPing[] pings;

    /// <summary>
    /// Index of the ping that the next call shows. It wraps at the end of the array, so with 6
    /// pings the seventh call restarts the first, even if that one is still visible.
    /// </summary>
    int nextAvaliablePing;

    public static SceneObject Create()
    {
        var pings = Several.Of(maxPings, MiniMapPing.Create);
        return new("Pings", Place.Fill())
        {
            new MiniMapNotifications { pings = pings.Each<MiniMapPing>() },
            pings,
        };
    }

    public void NewPing(Vector2 spot, Color color)
    {
        pings[nextAvaliablePing].Show(spot, color);
        nextAvaliablePing = (nextAvaliablePing + 1) % pings.Length;
    }
}
