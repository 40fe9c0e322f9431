/// The match's chat.
public class Chat : Component
{
    public static Chat? instance;

    public Image? image;

    public static bool IsInChat() => false;

    /// Whether a point of the screen lies on it.
    public bool IsAt(Vector2 screen) =>
        image is { Owner: { IsActive: true } panel } && panel.Rect.Contains(panel.ToLocal(new(Canvas.Of(panel)!.ToWorld(screen), 0)).AsVector2());

    public void CloseChat() { }

    public void OpenChatInput() { }

    public void ToggleChat() { }
}
