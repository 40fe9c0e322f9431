namespace Engine;

// Dispatches pointer events. Each event goes to the hit element or its nearest ancestor that has a component with the matching
// interface (`IPressable`, `IClickable`, …), and there to all such components.
static class PointerEvents
{
    // How far a pointer must move, in interface units, before a press becomes a drag.
    const float DragDistance = 8;

    static readonly List<Press> presses = [];
    static readonly List<SceneObject> hovered = [];

    public static void Step()
    {
        var pointers = Input.Pointers;
        for (int i = 0; i < pointers.Count; i++)
            Step(pointers[i]);
        var over = FirstTakingInput(Interface.Hit(Input.PointerPosition));
        Hover(over);
        if (Input.Wheel != 0)
            Send<IWheelable, float>(Nearest<IWheelable>(over), Input.Wheel, (one, notches) => one.Wheeled(notches));
    }

    static void Step(Pointer pointer)
    {
        if (Find(pointer.Number) is not { } press)
        {
            if (pointer.Phase == PointerPhase.Pressed)
                Begin(pointer);
            return;
        }
        if (pointer.Phase == PointerPhase.Released)
        {
            End(press); // uses the last position while down: the pointer may have moved since its release
            return;
        }
        press.Step = pointer.Position - press.Position;
        press.Position = pointer.Position;
        if (!press.IsDrag && Vector2.Distance(press.Start, press.Position) > DragDistance * Interface.Scale)
            BeginDrag(press);
        if (press.IsDrag)
            Send<IDraggable, Press>(press.Follower, press, (one, p) => one.Dragged(p));
    }

    static Press? Find(int pointer)
    {
        foreach (var press in presses)
            if (press.Pointer == pointer)
                return press;
        return null;
    }

    static void Begin(Pointer pointer)
    {
        var hit = Interface.Hit(pointer.Position);
        var press = new Press
        {
            Pointer = pointer.Number,
            Start = pointer.Position,
            Position = pointer.Position,
            Hit = hit,
            Pressed = Nearest<IPressable>(FirstTakingInput(hit)),
        };
        presses.Add(press);
        if (Interface.Focus is { } field && !IsWithin(hit, field.Owner))
            Interface.Focus = null;
        Nearest<ScrollView>(FirstTakingInput(hit))?.Find<ScrollView>()!.Stop();
        Send<IPressable, Press>(press.Pressed, press, (one, p) => one.Pressed(p));
    }

    static void BeginDrag(Press press)
    {
        for (var at = Nearest<IDraggable>(FirstTakingInput(press.Hit)); at != null; at = Nearest<IDraggable>(at.Parent))
            if (at.Find<IDraggable>()!.Follows(press))
            {
                press.Follower = at;
                Send<IDraggable, Press>(at, press, (one, p) => one.DragBegun(p));
                return;
            }
    }

    static void End(Press press)
    {
        presses.Remove(press);
        Send<IPressable, Press>(press.Pressed, press, (one, p) => one.Released(p));
        if (press.IsDrag)
            Send<IDraggable, Press>(press.Follower, press, (one, p) => one.DragEnded(p));
        else if (Nearest<IClickable>(FirstTakingInput(press.Hit)) is { } clicked && IsWithin(Interface.Hit(press.Position), clicked))
            Send<IClickable, Press>(clicked, press, (one, p) => one.Clicked(p));
    }

    static void Hover(SceneObject? over)
    {
        // while the button is down, only the pressed element can be hovered
        if (Find(0) is { } press && !IsWithin(over, press.Pressed))
            over = null;
        for (int i = hovered.Count - 1; i >= 0; i--)
            if (hovered[i] is var left && !IsWithin(over, left))
            {
                hovered.RemoveAt(i);
                Send<IHoverable, int>(left, 0, (one, _) => one.Left());
            }
        for (var at = Nearest<IHoverable>(over); at != null; at = Nearest<IHoverable>(at.Parent))
            if (!hovered.Contains(at))
            {
                hovered.Add(at);
                Send<IHoverable, int>(at, 0, (one, _) => one.Entered());
            }
    }

    // The hit element or its nearest ancestor whose input is not disabled by a group.
    public static SceneObject? FirstTakingInput(SceneObject? hit)
    {
        var first = hit;
        for (var at = hit; at != null; at = at.Parent)
            if (at.Find<Group>() is { IsRunning: true, TakesInput: false })
                first = at.Parent;
        return first;
    }

    public static SceneObject? Nearest<T>(SceneObject? from)
        where T : class
    {
        for (var at = from; at != null; at = at.Parent)
        for (int i = 0; i < at.Components.Count; i++)
            if (at.Components[i] is { IsRunning: true } and T)
                return at;
        return null;
    }

    public static bool IsWithin(SceneObject? element, SceneObject? above)
    {
        for (var at = element; at != null; at = at.Parent)
            if (at == above)
                return true;
        return false;
    }

    static void Send<T, TWhat>(SceneObject? to, TWhat what, Action<T, TWhat> call)
        where T : class
    {
        if (!to.Exists())
            return;
        for (int i = 0; i < to.Components.Count; i++)
            if (to.Components[i] is { IsRunning: true } component and T one)
                try
                {
                    call(one, what);
                }
                catch (Exception error)
                {
                    Log.Failure(component, error);
                }
    }

    public static void Reset()
    {
        presses.Clear();
        hovered.Clear();
    }
}
