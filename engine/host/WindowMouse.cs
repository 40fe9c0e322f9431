using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// A button of the mouse. Every press and every release gets a frame of its own, however quickly they follow each other.
sealed class WindowMouse(MouseButton button)
{
    readonly Queue<(Vector2 Place, bool IsDown)> changes = [];
    bool isDown,
        isMarked;

    // Call after every `PollInputEvents`.
    public void Poll()
    {
        var place = GetMousePosition();
        if (isMarked && !IsMouseButtonDown(button))
        {
            changes.Enqueue((place, true));
            changes.Enqueue((place, false));
        }
        else if (IsMouseButtonUp(button) == isDown)
            changes.Enqueue((place, isDown = !isDown));
        isMarked = !isDown;
        if (isMarked)
            Mark();
    }

    // Once a frame. The place is in points of the desktop, from the window's upper left corner.
    public (Vector2 Place, bool IsDown) Read() => changes.TryDequeue(out var change) ? change : (GetMousePosition(), isDown);

    // Raylib keeps only the button's last state, so a touch pad tap between two polls would be lost. Injecting a press makes the button
    // read as both down and up until a real press or release arrives, which lets `Poll` detect such a tap.
    unsafe void Mark()
    {
        const uint buttonDown = 6;
        var press = new AutomationEvent { Type = buttonDown };
        press.Params[0] = (int)button;
        PlayAutomationEvent(press);
    }
}
