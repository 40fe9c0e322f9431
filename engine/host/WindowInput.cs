/*
 * Input is gathered in two stages, because a long frame may poll several times but is read once.
 * `Poll` collects struck keys, typed characters, wheel movement and button changes; `Read` hands
 * them to `Input`, then clears the keys, text and wheel. Between the two, `struck`, `typed` and
 * `wheel` hold what happened since the last `Read`. Keys and pointers that are merely held are
 * looked up directly at reading time.
 */
using System.Text;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// Feeds the window's keyboard, mouse and touch events into `Input`.
sealed class WindowInput
{
    /// <summary>
    /// Each code also serves as an index into `struck`, so it must stay below that array's length.
    /// Several codes for one key act as alternatives: Digit3 comes from Three or Kp3 (i = 2).
    /// </summary>
    static readonly (Keys Key, KeyboardKey[] Codes)[] map =
    [
        // Raylib numbers these like the characters that they type on a US keyboard
        .. Keyboard.American.Index().Where(key => key.Item != ' ').Select(key => (Keys.Q + key.Index, new[] { (KeyboardKey)key.Item })),
        .. Enumerable.Range(0, 9).Select(i => (Keys.Digit1 + i, new[] { KeyboardKey.One + i, KeyboardKey.Kp1 + i })),
        (Keys.Digit0, [KeyboardKey.Zero, KeyboardKey.Kp0]),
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
        (Keys.Alt, [KeyboardKey.LeftAlt, KeyboardKey.RightAlt]),
        (Keys.Equal, [KeyboardKey.Equal, KeyboardKey.KpAdd]),
        (Keys.Minus, [KeyboardKey.Minus, KeyboardKey.KpSubtract]),
    ];

    // Seconds between two looks at the keyboard's layout, which the player may change at any time.
    const float LookInterval = 2;

    readonly StringBuilder typed = new();
    readonly bool[] struck = new bool[512];
    readonly WindowMouse mouse = new(MouseButton.Left),
        rightButton = new(MouseButton.Right);
    float wheel,
        nextLook;

    // Polls the window's events and buffers them for the next `Read`.
    public void Poll()
    {
        // Raylib empties its key and character queues and resets the wheel at each poll, so
        // everything below must be fetched before the next one.
        PollInputEvents();
        for (int code = GetKeyPressed(); code != 0; code = GetKeyPressed())
            if (code < struck.Length)
                struck[code] = true;
        // `GetKeyPressed` reports only the first press; the repeats of a held key are added here
        // and count as strikes too.
        foreach (var (_, codes) in map)
        foreach (var code in codes)
            struck[(int)code] |= IsKeyPressedRepeat(code);
        for (int code = GetCharPressed(); code != 0; code = GetCharPressed())
            if (Rune.IsValid(code))
                typed.Append(new Rune(code));
        wheel += GetMouseWheelMove();
        mouse.Poll();
        rightButton.Poll();
    }

    public void Read(Vector2 screen)
    {
        // Must precede the setters below, which fill in the new frame.
        Input.BeginFrame();
        ReadKeys();
        ReadPointers(screen);
        Input.Wheel = wheel;
        Input.TypedText = typed.Length == 0 ? "" : typed.ToString();
        typed.Clear();
        wheel = 0;
        FollowLayout();
    }

    void FollowLayout()
    {
        if (OperatingSystem.IsMacOS())
            Keyboard.Learn();
        else if (Time.Real >= nextLook)
        {
            // `nextLook` starts at 0, so the first call looks at once. A null layout leaves the
            // keyboard as it was until the next look.
            nextLook = Time.Real + LookInterval;
            if (KeyboardLayout.Read() is { } typed)
                Keyboard.Follow(typed);
        }
    }

    void ReadKeys()
    {
        bool isAnyStruck = struck.Contains(true);
        foreach (var (key, codes) in map)
        {
            // a modifier released in the same frame as the key still counts as held
            bool isDown = isAnyStruck && key is Keys.Shift or Keys.Control or Keys.Alt && Input.IsHeldRaw(key),
                isStruck = false;
            foreach (var code in codes)
            {
                isDown |= IsKeyDown(code);
                isStruck |= struck[(int)code];
            }
            // A key tapped and released between two reads is no longer down, but its strike makes
            // it count as down for one frame.
            Input.SetKey(key, isDown || isStruck, isStruck);
        }
        Array.Clear(struck);
    }

    void ReadPointers(Vector2 screen)
    {
        // On macOS the mouse is measured in points and the screen in pixels. With 1000 x 600
        // points on 2000 x 1200 pixels the scale is 2, and the point (100, 50) becomes (200,
        // 1100), as y is flipped to count from the bottom.
        var scale = OperatingSystem.IsMacOS() ? screen / Window.Points : Vector2.One;
        Vector2 ToScreen(Vector2 point) => new(point.X * scale.X, screen.Y - point.Y * scale.Y);
        var (place, isDown) = mouse.Read();
        Input.PointerPosition = ToScreen(place);
        Input.SetPointer(0, Input.PointerPosition, isDown);
        var (rightPlace, isRightDown) = rightButton.Read();
        Input.SetRightButton(ToScreen(rightPlace), isRightDown);
        // Starts at 1 because pointer 0 is fed by the mouse above.
        for (int i = 1; i < GetTouchPointCount(); i++)
            Input.SetPointer(i, ToScreen(GetTouchPosition(i)), true);
        // Pointers whose touch has gone are released where they last were. When three touches drop
        // to one, 1 and 2 are released; `Math.Max` spares pointer 0 when there is no touch.
        for (int i = 0; i < Input.Pointers.Count; i++)
            if (Input.Pointers[i] is var lifted && lifted.Number >= Math.Max(1, GetTouchPointCount()))
                Input.SetPointer(lifted.Number, lifted.Position, false);
    }
}
