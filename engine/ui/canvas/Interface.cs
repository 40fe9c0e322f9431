namespace Engine;

/// <summary>The interface as a whole: pointer events at the start of every frame, layout at its end, then drawing.</summary>
public static class Interface
{
    static readonly Vector2 reference = new(1280, 720);

    // from the farthest to the front-most
    static readonly List<Canvas> canvases = [];
    static TextField? focus;

    /// <summary>Screen pixels per unit: 1 at 1280×720, and chosen so that at least 1280×720 units fit.</summary>
    public static float Scale => MathF.Min(Host.Current.ScreenSize.X / reference.X, Host.Current.ScreenSize.Y / reference.Y);

    /// <summary>The text field that receives keyboard input.</summary>
    public static TextField? Focus
    {
        get => focus is { IsRunning: true, IsInteractable: true } ? focus : null;
        set
        {
            focus = value;
            value?.FocusGained();
        }
    }

    // A hidden field loses the focus and does not regain it when shown again.
    internal static void Forget(TextField field)
    {
        if (focus == field)
            focus = null;
    }

    // Moves the focus to the next visible text field.
    internal static void FocusNext(bool backwards)
    {
        var fields = ClickMap.Read().Select(e => e.Element.Find<TextField>()).OfType<TextField>().ToList();
        int next = fields.IndexOf(Focus!) + (backwards ? fields.Count - 1 : 1);
        if (fields.Count > 0)
            Focus = fields[next % fields.Count];
    }

    /// <summary>The front-most element under a pointer at this position; null over the world.</summary>
    public static SceneObject? Hit(Vector2 position)
    {
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (canvases[i].Hit(position) is { } hit)
                return hit;
        return null;
    }

    internal static IReadOnlyList<Canvas> Canvases => canvases;

    internal static void Add(Canvas canvas) => canvases.Add(canvas);

    internal static void Remove(Canvas canvas) => canvases.Remove(canvas);

    internal static void Input()
    {
        // stays set for the frame in which a field loses the focus, so that the game doesn't see the key that caused it
        Engine.Input.IsTyping = Focus != null;
        DropDown.ReadKeys();
        // in a slow frame, letters and the click that follows them come together
        bool hadFocus = ReadKeys();
        PointerEvents.Step();
        if (!hadFocus)
            ReadKeys();
        Engine.Input.IsTyping |= Focus != null;
    }

    static bool ReadKeys()
    {
        if (Focus == null)
            return false;
        World.Guard(Focus, c => ((TextField)c).ReadKeys());
        return true;
    }

    internal static void Layout()
    {
        for (int i = 0; i < canvases.Count; i++)
            canvases[i].Update();
        for (int i = 1; i < canvases.Count; i++)
        for (int at = i; at > 0 && canvases[at - 1].Front > canvases[at].Front; at--)
            (canvases[at - 1], canvases[at]) = (canvases[at], canvases[at - 1]);
        ClickMap.Write();
    }

    // Draws the canvases over the screen.
    internal static void Paint(Painter painter)
    {
        var size = Host.Current.ScreenSize;
        var toClip = Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 1) * Matrix4x4.CreateTranslation(-1, -1, 0);
        painter.Look(new(toClip, 1, new(Vector2.Zero, size)) { TargetWidth = (int)size.X });
        foreach (var canvas in canvases)
            if (canvas.Kind == CanvasKind.Screen)
                canvas.Draw(painter);
    }

    internal static void Reset()
    {
        canvases.Clear();
        focus = null;
        DropDown.Reset();
        PointerEvents.Reset();
    }
}
