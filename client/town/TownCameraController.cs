/// The view over the town.
public class TownCameraController : Component
{
    public static TownCameraController? instance;

    public void CloudZoom() { }
}
