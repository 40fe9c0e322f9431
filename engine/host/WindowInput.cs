using System.Text;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

/// Brings the window's keyboard, mouse and touches into `Input`.
static class WindowInput
{
    static readonly (Keys Key, KeyboardKey[] Codes)[] map =
    [
        .. Enumerable.Range(0, 26).Select(i => (Keys.A + i, new[] { KeyboardKey.A + i })),
        .. Enumerable.Range(0, 10).Select(i => (Keys.Digit0 + i, new[] { KeyboardKey.Zero + i, KeyboardKey.Kp0 + i })),
        .. Enumerable.Range(0, 12).Select(i => (Keys.F1 + i, new[] { KeyboardKey.F1 + i })),
        (Keys.Left, [KeyboardKey.Left]),
        (Keys.Right, [KeyboardKey.Right]),
        (Keys.Up, [KeyboardKey.Up]),
        (Keys.Down, [KeyboardKey.Down]),
        (Keys.Home, [KeyboardKey.Home]),
        (Keys.End, [KeyboardKey.End]),
        (Keys.PageUp, [KeyboardKey.PageUp]),
        (Keys.PageDown, [KeyboardKey.PageDown]),
        (Keys.Space, [KeyboardKey.Space]),
        (Keys.Enter, [KeyboardKey.Enter, KeyboardKey.KpEnter]),
        (Keys.Escape, [KeyboardKey.Escape]),
        (Keys.Tab, [KeyboardKey.Tab]),
        (Keys.Backspace, [KeyboardKey.Backspace]),
        (Keys.Delete, [KeyboardKey.Delete]),
        (Keys.Shift, [KeyboardKey.LeftShift, KeyboardKey.RightShift]),
        (Keys.Control, [KeyboardKey.LeftControl, KeyboardKey.RightControl, KeyboardKey.LeftSuper, KeyboardKey.RightSuper]),
        (Keys.Alt, [KeyboardKey.LeftAlt]),
        (Keys.Plus, [KeyboardKey.Equal, KeyboardKey.KpAdd]),
        (Keys.Minus, [KeyboardKey.Minus, KeyboardKey.KpSubtract]),
        (Keys.Comma, [KeyboardKey.Comma]),
        (Keys.Period, [KeyboardKey.Period]),
        (Keys.Slash, [KeyboardKey.Slash, KeyboardKey.KpDivide]),
    ];
    static readonly StringBuilder typed = new();
    static readonly bool[] struck = new bool[512];
    static float wheel;
    static Vector2? heldAt; // where the button was last seen down in this frame

    /// A frame that lasts longer than a quick click takes.
    const float LongFrame = 0.03f;

    /// Looks at the window once more within a long frame, so that a short click is not missed.
    public static void Listen()
    {
        if (Time.RealStep < LongFrame)
            return;
        PollInputEvents();
        Collect();
    }

    static void Collect()
    {
        for (int code = GetKeyPressed(); code != 0; code = GetKeyPressed())
            if (code < struck.Length)
                struck[code] = true;
        for (int code = GetCharPressed(); code != 0; code = GetCharPressed())
            typed.Append(new Rune(code));
        wheel += GetMouseWheelMove();
        if (IsMouseButtonDown(MouseButton.Left))
            heldAt = GetMousePosition();
    }

    public static void Read(Vector2 screen)
    {
        Collect();
        Input.BeginFrame();
        bool isStruck = struck.Contains(true);
        foreach (var (key, codes) in map)
        {
            // who lets go of both at once has still pressed them together
            bool isDown = isStruck && key is Keys.Shift or Keys.Control or Keys.Alt && Input.IsHeldRaw(key),
                repeats = false;
            foreach (var code in codes)
            {
                isDown |= IsKeyDown(code) || struck[(int)code];
                repeats |= IsKeyPressedRepeat(code);
            }
            Input.SetKey(key, isDown, repeats);
        }
        ReadPointers(screen);
        Input.Wheel = wheel;
        Input.TypedText = typed.Length == 0 ? "" : typed.ToString();
        Array.Clear(struck);
        typed.Clear();
        (wheel, heldAt) = (0, null);
    }

    static void ReadPointers(Vector2 screen)
    {
        // the window counts in points of the desktop, which are larger than pixels on a high-density screen
        var scale = screen / new Vector2(GetScreenWidth(), GetScreenHeight());
        Vector2 ToScreen(Vector2 point) => new(point.X * scale.X, screen.Y - point.Y * scale.Y);
        var mouse = ToScreen(GetMousePosition());
        Input.PointerPosition = mouse;
        Input.SetPointer(0, heldAt is { } place ? ToScreen(place) : mouse, heldAt != null);
        for (int i = 1; i < GetTouchPointCount(); i++)
            Input.SetPointer(i, ToScreen(GetTouchPosition(i)), true);
        for (int i = 0; i < Input.Pointers.Count; i++)
            if (Input.Pointers[i] is var lifted && lifted.Number >= Math.Max(1, GetTouchPointCount()))
                Input.SetPointer(lifted.Number, lifted.Position, false);
    }
}
