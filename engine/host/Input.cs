namespace Engine;

/// <summary>Keyboard and pointers as they are in this frame. Positions are screen pixels from the lower left corner.</summary>
public static class Input
{
    static readonly bool[] held = new bool[(int)Keys.Count],
        pressed = new bool[(int)Keys.Count],
        struck = new bool[(int)Keys.Count],
        released = new bool[(int)Keys.Count];
    static readonly List<Pointer> pointers = [];

    /// <summary>True while a text field has the focus. The key queries below then return false.</summary>
    public static bool IsTyping { get; internal set; }

    public static bool IsHeld(Keys key) => !IsTyping && held[(int)key];

    /// <summary>True only in the frame in which the key went down.</summary>
    public static bool WasPressed(Keys key) => !IsTyping && pressed[(int)key];

    public static bool WasReleased(Keys key) => !IsTyping && released[(int)key];

    /// <summary>Where the mouse is, or the first finger.</summary>
    public static Vector2 PointerPosition { get; internal set; }

    /// <summary>The mouse while its button is down, and every finger; one that was just lifted stays for one more frame.</summary>
    public static IReadOnlyList<Pointer> Pointers => pointers;

    /// <summary>Mouse wheel notches in this frame; positive is away from the user.</summary>
    public static float Wheel { get; internal set; }

    /// <summary>What was typed in this frame.</summary>
    public static string TypedText { get; internal set; } = "";

    // Ignores `IsTyping`; for the interface's own use.
    internal static bool IsHeldRaw(Keys key) => held[(int)key];

    // Pressed, or repeated by the keyboard while it is held.
    internal static bool WasStruck(Keys key) => struck[(int)key];

    // Consumes a key press, even while typing, so that no other code sees it.
    internal static bool Take(Keys key)
    {
        bool wasPressed = pressed[(int)key];
        pressed[(int)key] = struck[(int)key] = false;
        return wasPressed;
    }

    internal static void SetKey(Keys key, bool isDown, bool isStruck = false)
    {
        pressed[(int)key] = isDown && !held[(int)key];
        struck[(int)key] = pressed[(int)key] || isStruck;
        released[(int)key] = !isDown && held[(int)key];
        held[(int)key] = isDown;
    }

    // Updates a pointer; an unknown number starts a press.
    internal static void SetPointer(int number, Vector2 position, bool isDown)
    {
        int at = pointers.Count - 1;
        while (at >= 0 && pointers[at].Number != number)
            at--;
        var old = at < 0 ? default : pointers[at];
        if (at < 0 && !isDown)
            return;
        var pointer = new Pointer(
            number,
            position,
            at < 0 ? position : old.Position,
            at < 0 ? PointerPhase.Pressed
                : isDown ? PointerPhase.Held
                : PointerPhase.Released
        );
        if (at < 0)
            pointers.Add(pointer);
        else
            pointers[at] = pointer;
    }

    // Removes the pointers released in the last frame. Hosts call it before they report new input.
    internal static void BeginFrame()
    {
        for (int i = pointers.Count - 1; i >= 0; i--)
            if (pointers[i].Phase == PointerPhase.Released)
                pointers.RemoveAt(i);
    }

    internal static void Reset()
    {
        Array.Clear(held);
        Array.Clear(pressed);
        Array.Clear(struck);
        Array.Clear(released);
        pointers.Clear();
        IsTyping = false;
        PointerPosition = default;
        Wheel = 0;
        TypedText = "";
    }
}
