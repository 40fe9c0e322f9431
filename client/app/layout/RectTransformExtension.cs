// Tests whether an element is on screen. Pass no camera for an element on a screen canvas.
public static class RectTransformExtension
{
    public static bool IsFullyVisibleFrom(this SceneObject element, Camera? camera = null) => VisibleCorners(element, camera) == 4;

    /// <summary>
    /// One corner on the screen is enough; the area between the corners is not looked at.
    /// </summary>
    public static bool IsVisibleFrom(this SceneObject element, Camera? camera = null) => VisibleCorners(element, camera) > 0;

    /// <summary>
    /// Counts the corners on screen, from 0 to 4. An inactive element has 0, so both tests fail for
    /// it.
    /// </summary>
    static int VisibleCorners(SceneObject element, Camera? camera)
    {
        if (!element.IsActive)
            return 0;
        Span<Vector3> corners = stackalloc Vector3[4];
        element.WorldCorners(corners);
        var screen = Host.Current.ScreenSize;
        int visible = 0;
        foreach (var corner in corners)
        {
            // Without a camera, world coordinates are taken as pixels.
            var point = camera?.ToScreen(corner) ?? new Vector2(corner.X, corner.Y);
            // The far edges are outside: at a width of 1920, 0 counts and 1920 doesn't.
            if (point.X >= 0 && point.X < screen.X && point.Y >= 0 && point.Y < screen.Y)
                visible++;
        }
        return visible;
    }
}
