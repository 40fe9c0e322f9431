namespace Engine;

/// <summary>Keyboard and pointers as they are in this frame. Positions are screen pixels from the lower left corner.</summary>
public static class Input
{
    static readonly bool[] held = new bool[(int)Keys.Count],
        pressed = new bool[(int)Keys.Count],
        struck = new bool[(int)Keys.Count];
    static readonly List<Pointer> pointers = [];

    /// <summary>True while a text field has the focus. The key queries below then return false.</summary>
    public static bool IsTyping { get; internal set; }

    public static bool IsHeld(Keys key) => !IsTyping && held[(int)key];

    /// <summary>True only in the frame in which the key went down.</summary>
    public static bool WasPressed(Keys key) => !IsTyping && pressed[(int)key];

    /// <summary>The same, also while a text field has the focus.</summary>
    public static bool WasPressedAtAll(Keys key) => pressed[(int)key];

    /// <summary>Where the mouse is, or the first finger.</summary>
    public static Vector2 PointerPosition { get; internal set; }

    /// <summary>The mouse while its button is down, and every finger; one that was just lifted stays for one more frame.</summary>
    public static IReadOnlyList<Pointer> Pointers => pointers;

    /// <summary>True only in the frame in which the mouse's button went down, or a finger.</summary>
    public static bool WasTouched => pointers.Exists(pointer => pointer.Phase == PointerPhase.Pressed);

    /// <summary>The mouse while its right button is down, and for one more frame; null otherwise.</summary>
    public static Pointer? RightButton { get; private set; }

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
        held[(int)key] = isDown;
    }

    // Updates a pointer; an unknown number starts a press.
    internal static void SetPointer(int number, Vector2 position, bool isDown)
    {
        int at = pointers.Count - 1;
        while (at >= 0 && pointers[at].Number != number)
            at--;
        if (at >= 0)
            pointers[at] = Next(pointers[at], number, position, isDown);
        else if (isDown)
            pointers.Add(Next(null, number, position, isDown));
    }

    // The interface knows one button only, so the right one is no pointer in the list.
    internal static void SetRightButton(Vector2 position, bool isDown) =>
        RightButton = isDown || RightButton != null ? Next(RightButton, 0, position, isDown) : null;

    static Pointer Next(Pointer? old, int number, Vector2 position, bool isDown) =>
        new(
            number,
            position,
            old == null ? PointerPhase.Pressed
                : isDown ? PointerPhase.Held
                : PointerPhase.Released
        );

    // Removes the pointers released in the last frame. Hosts call it before they report new input.
    internal static void BeginFrame()
    {
        for (int i = pointers.Count - 1; i >= 0; i--)
            if (pointers[i].Phase == PointerPhase.Released)
                pointers.RemoveAt(i);
        if (RightButton is { Phase: PointerPhase.Released })
            RightButton = null;
    }

    internal static void Reset()
    {
        Array.Clear(held);
        Array.Clear(pressed);
        Array.Clear(struck);
        pointers.Clear();
        RightButton = null;
        IsTyping = false;
        PointerPosition = default;
        Wheel = 0;
        TypedText = "";
        Keyboard.Reset();
    }
}
