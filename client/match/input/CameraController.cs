/// Moves the match's camera and tells the server what it sees.
public class CameraController : Component
{
    public static CameraController? instance;

    public void SendScreenUpdate() { }

    public void SetPosition(Vector2 position) { }

    public IEnumerable<Wait> Shake(float duration, float magnitude) => [];

    public void Shake(float duration, float magnitude, Vector2 epicenter, float radius) { }
}
