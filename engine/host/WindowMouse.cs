using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// The mouse's left button. Every press and every release gets a frame of its own, however quickly they follow each other.
sealed class WindowMouse
{
    readonly Queue<(Vector2 Place, bool IsDown)> changes = [];
    bool isDown,
        isMarked;

    // After each time that the library has taken the window's news.
    public void Listen()
    {
        var place = GetMousePosition();
        if (isMarked && !IsMouseButtonDown(MouseButton.Left))
        {
            changes.Enqueue((place, true));
            changes.Enqueue((place, false));
        }
        else if (IsMouseButtonUp(MouseButton.Left) == isDown)
            changes.Enqueue((place, isDown = !isDown));
        isMarked = !isDown;
        if (isMarked)
            Mark();
    }

    // Once a frame. The place is in points of the desktop, from the window's upper left corner.
    public (Vector2 Place, bool IsDown) Read() => changes.TryDequeue(out var change) ? change : (GetMousePosition(), isDown);

    // The library keeps only the button's last state, and a tap on a touch pad is over before anybody looks. A press that is
    // played to it makes the button read as down and up at once, until a real press or release comes: so a tap leaves a trace.
    static unsafe void Mark()
    {
        const uint buttonDown = 6;
        var press = new AutomationEvent { Type = buttonDown };
        press.Params[0] = (int)MouseButton.Left;
        PlayAutomationEvent(press);
    }
}
