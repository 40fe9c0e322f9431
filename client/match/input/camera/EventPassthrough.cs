// Hands input on an element that lies over others to the buttons and scroll views underneath.
public sealed class EventPassthrough : Component, IPressable, IClickable, IDraggable
{
    /// <summary>
    /// Shared by all lookups and cleared by each, so a result holds only until the next call of
    /// Under. FindButton and FindFirst finish with it before a handler runs; Forward is still
    /// looping over it, so a handler there must not cause another lookup.
    /// </summary>
    static readonly List<SceneObject> hits = [];

    // The canvases to look through. Each gets every event.
    public Canvas?[] raycasters = [];

    void IPressable.Pressed(Press press)
    {
        foreach (var canvas in raycasters)
            FindButton(canvas, press, mustBeEnabled: true)?.Pressed(press);
    }

    void IPressable.Released(Press press)
    {
        foreach (var canvas in raycasters)
            FindButton(canvas, press)?.Released(press);
    }

    // A press that has become a drag never arrives here.
    void IClickable.Clicked(Press press)
    {
        foreach (var canvas in raycasters)
            FindButton(canvas, press)?.Clicked(press);
    }

    void IDraggable.DragBegun(Press press)
    {
        Interface.Focus = null;
        // Only the front-most running scroll view of each canvas begins a drag. GameViewScrollRect
        // is left out, since its DragBegun does nothing.
        foreach (var canvas in raycasters)
            if (FindFirst<ScrollView>(canvas, press) is IDraggable map)
                map.DragBegun(press);
    }

    void IDraggable.Dragged(Press press) => Forward(press, static (part, at) => part.Dragged(at));

    void IDraggable.DragEnded(Press press) => Forward(press, static (part, at) => part.DragEnded(at));

    void Forward(Press press, Action<IDraggable, Press> what)
    {
        Interface.Focus = null;
        foreach (var canvas in raycasters)
        foreach (var hit in Under(canvas, press))
        {
            // The game view comes before the map: its Dragged deselects a followed unit, and
            // CameraController ignores scrolling for as long as a unit is followed.
            if (FindRunning<GameViewScrollRect>(hit) is { } view)
                what(view, press);
            if (FindRunning<ScrollView>(hit) is { } map)
                what(map, press);
        }
    }

    // The front-most first.
    static List<SceneObject> Under(Canvas? canvas, Press press)
    {
        hits.Clear();
        // A missing canvas gives an empty list, so callers loop over nothing and need no check.
        if (canvas.Exists())
            canvas.Hits(press.Position, hits);
        return hits;
    }

    /// <summary>
    /// A press skips a button that isn't running and takes the next one beneath. Releases and
    /// clicks accept it, so a button switched off during a press still gets its release.
    /// </summary>
    static Button? FindButton(Canvas? canvas, Press press, bool mustBeEnabled = false)
    {
        foreach (var hit in Under(canvas, press))
            if (hit.Find<Button>() is { } button && (button.IsRunning || !mustBeEnabled))
                return button;
        return null;
    }

    static T? FindFirst<T>(Canvas? canvas, Press press)
        where T : Component
    {
        foreach (var hit in Under(canvas, press))
            if (FindRunning<T>(hit) is { } found)
                return found;
        return null;
    }

    // A scroll view that is switched off takes no drags.
    static T? FindRunning<T>(SceneObject hit)
        where T : Component => hit.FindBelow<T>(withInactive: true) is { IsRunning: true } found ? found : null;
}
