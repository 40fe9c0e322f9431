// Shows where the game server lets a line begin and end. With Space held, the left and the right mouse button set its two points.
public sealed class DebugColliders : Component
{
    static readonly Color Own = Color.White,
        First = "#FF5A4D",
        Second = "#9BF07A";

    public required DebugLines lines;
    /// <summary>
    /// The Z given to a and b when they are placed, and to a2 and b2 when an answer comes.
    /// SendLineUpdate sends only X and Y.
    /// </summary>
    public float depth;

    // The developer's points, and the server's answers to them.
    Vector3 a,
        b,
        a2,
        b2;

    /// <summary>
    /// Null until Listen finds a connected client. It is set once, so the handler is added once,
    /// and Destroyed takes it off the same client.
    /// </summary>
    RealtimeClient? session;

    protected override void Step()
    {
        Listen();
        if (Input.IsHeld(Keys.Space) && Camera.Main is { } camera)
            Mark(camera);
        lines.Clear();
        Draw(a, b, Own);
        Draw(a, a2, First);
        Draw(b, b2, Second);
    }

    void Listen()
    {
        if (session != null || SFSManager.sfs is not { IsConnected: true } connected)
            return;
        session = connected;
        session.Command += OnExtensionResponse;
    }

    void Mark(Camera camera)
    {
        foreach (var pointer in Input.Pointers)
            if (pointer.Phase == PointerPhase.Pressed)
            {
                // The answer starts out equal to the new point, so the coloured line from a to a2
                // has no length until the server replies with a different place.
                a = a2 = PlaceOf(pointer, camera);
                SendLineUpdate();
            }
        if (Input.RightButton is { Phase: PointerPhase.Pressed } right)
        {
            b = b2 = PlaceOf(right, camera);
            SendLineUpdate();
        }
    }

    Vector3 PlaceOf(Pointer pointer, Camera camera) => camera.ToWorld(pointer.Position) with { Z = depth };

    void Draw(Vector3 from, Vector3 to, Color color) => lines.Add(from.AsVector2(), to.AsVector2(), color);

    /// <summary>
    /// Both points go out even when only one was moved, because the answer replaces a2 and b2
    /// together. A point not yet placed is sent as 0, 0.
    /// </summary>
    public void SendLineUpdate() =>
        SFSManager.Send("lineUpdate", new Fields(4).Put("ax", a.X).Put("ay", a.Y).Put("bx", b.X).Put("by", b.Y));

    void OnExtensionResponse(string command, Fields data)
    {
        if (command != "lineUpdate")
            return;
        a2 = new(data.Point("ax", "ay"), depth);
        b2 = new(data.Point("bx", "by"), depth);
    }

    protected override void Destroyed() => session?.Command -= OnExtensionResponse;
}
