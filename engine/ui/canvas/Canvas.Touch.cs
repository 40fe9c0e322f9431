namespace Engine;

public sealed partial class Canvas
{
    /// <summary>The elements under a screen point, front-most first.</summary>
    public void Hits(Vector2 screen, List<SceneObject> found)
    {
        found.Clear();
        var point = ToWorld(screen);
        for (int i = shown.Count - 1; i >= 0; i--)
            if (IsHit(shown[i], point) && !found.Contains(shown[i].What.Owner))
                found.Add(shown[i].What.Owner);
    }

    internal SceneObject? Hit(Vector2 screen)
    {
        var point = ToWorld(screen);
        for (int i = shown.Count - 1; i >= 0; i--)
            if (IsHit(shown[i], point))
                return shown[i].What.Owner;
        return null;
    }

    static bool IsHit(in Shown one, Vector2 point) => IsTouchable(one) && one.Clip.Contains(point) && ((Shape)one.What).Covers(point);

    static bool IsTouchable(in Shown one) => one.StopsPointers && one.What is Shape { IsTouchable: true, IsRunning: true };

    // All touchable elements with their visible areas in screen pixels.
    internal IEnumerable<(SceneObject Element, Box Area)> TouchAreas()
    {
        foreach (var one in shown)
        {
            if (!IsTouchable(one))
                continue;
            var area = Box.Common(one.Clip, one.What.Bounds);
            var corner = ToScreen(area.Min);
            yield return (one.What.Owner, new(corner, ToScreen(area.Max) - corner));
        }
    }
}
