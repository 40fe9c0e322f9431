namespace Engine;

/// <summary>Simulated input: presses visible elements by name or text, drags and types.</summary>
public sealed partial class HeadlessHost
{
    readonly bool[] keys = new bool[(int)Keys.Count];
    readonly Dictionary<int, Vector2> pointers = [];
    Vector2 mouse = new(-1); // not on the screen yet
    bool isRightDown;
    string typed = "";
    float wheel;

    /// <summary>Clicks the element with this text or name. Waits up to two seconds for it to appear.</summary>
    public void Press(string nameOrText) => Press(nameOrText, () => ClickMap.Find(nameOrText));

    public void Press(SceneObject element) => Press(element.Name, () => ClickMap.Find(element));

    void Press(string what, Func<ClickMap.Entry?> find)
    {
        Frame(); // let recent changes take effect
        RunUntil(() => find() != null, seconds: 2, $"\"{what}\" to press");
        Click(find()!.Value.Area.Center);
    }

    /// <summary>Positions are pixels from the lower left corner of the screen.</summary>
    public void Click(Vector2 position)
    {
        PointerDown(position);
        PointerUp();
    }

    /// <summary>Pointer 0 is the mouse, others are fingers. A second call moves it.</summary>
    public void PointerDown(Vector2 position, int pointer = 0)
    {
        pointers[pointer] = position;
        if (pointer == 0)
            mouse = position;
        Frame();
    }

    public void PointerUp(int pointer = 0)
    {
        pointers.Remove(pointer);
        Frame();
    }

    public void MoveMouse(Vector2 position)
    {
        mouse = position;
        Frame();
    }

    public void RightClick(Vector2 position)
    {
        RightDown(position);
        RightUp();
    }

    /// <summary>A second call moves the mouse.</summary>
    public void RightDown(Vector2 position)
    {
        isRightDown = true;
        MoveMouse(position);
    }

    public void RightUp()
    {
        isRightDown = false;
        Frame();
    }

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        PointerDown(from);
        int frames = Math.Max(1, (int)(seconds * 60));
        for (int i = 1; i <= frames; i++)
            PointerDown(Vector2.Lerp(from, to, (float)i / frames));
        PointerUp();
    }

    public void Wheel(float notches)
    {
        wheel = notches;
        Frame();
    }

    public void Type(string text)
    {
        TypeNext(text);
        Frame();
    }

    /// <summary>Takes effect in the next frame, together with what else happens in it.</summary>
    public void TypeNext(string text) => typed = text;

    /// <summary>Presses and releases a key while the modifier keys are held.</summary>
    public void Key(Keys key, params ReadOnlySpan<Keys> with)
    {
        foreach (var held in with)
            keys[(int)held] = true;
        Hold(key, 0);
        foreach (var held in with)
            keys[(int)held] = false;
        Frame();
    }

    /// <summary>Takes effect in the next frame.</summary>
    public void KeyDown(Keys key) => keys[(int)key] = true;

    public void KeyUp(Keys key) => keys[(int)key] = false;

    public void Hold(Keys key, float seconds)
    {
        keys[(int)key] = true;
        Frame();
        Run(seconds);
        keys[(int)key] = false;
        Frame();
    }

    internal override void ReadInput()
    {
        Input.BeginFrame();
        for (int i = 0; i < keys.Length; i++)
            Input.SetKey((Keys)i, keys[i]);
        for (int i = 0; i < Input.Pointers.Count; i++)
            if (Input.Pointers[i] is var lifted && !pointers.ContainsKey(lifted.Number))
                Input.SetPointer(lifted.Number, lifted.Position, false);
        foreach (var (pointer, position) in pointers)
            Input.SetPointer(pointer, position, true);
        Input.PointerPosition = mouse;
        Input.SetRightButton(mouse, isRightDown);
        Input.TypedText = typed;
        Input.Wheel = wheel;
        typed = "";
        wheel = 0;
    }
}
