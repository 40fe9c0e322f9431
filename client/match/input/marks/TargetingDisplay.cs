// Marks a unit as a target, above its head, on the ground or both.
public class TargetingDisplay : Component
{
    public enum TargetDisplayType
    {
        Arrow,
        Shadow,
        Both,
    }

    public SceneObject? targetArrow;
    public SceneObject? targetShadow;
    public TargetDisplayType display = TargetDisplayType.Both;

    /// <summary>
    /// Searches inactive objects too, so the colour can be set while the marks are still hidden.
    /// </summary>
    public void SetTargetArrowColor(Color color)
    {
        targetArrow?.FindBelow<Sprite>(withInactive: true)?.Color = color;
        targetShadow?.FindBelow<Sprite>(withInactive: true)?.Color = color;
    }

    /// <summary>
    /// With Both, a missing part logs a warning and leaves the marks as they were. With Arrow or
    /// Shadow, a missing part is skipped.
    /// </summary>
    public void Target(bool isTarget)
    {
        if (!isTarget)
            Untarget();
        else if (display == TargetDisplayType.Both && (targetArrow == null || targetShadow == null))
            Log.WarnOnce("Missing one of the display components");
        else
        {
            // Each part is switched on or off explicitly, so a changed `display` takes effect at
            // the next call.
            targetArrow?.Active = display != TargetDisplayType.Shadow;
            targetShadow?.Active = display != TargetDisplayType.Arrow;
        }
    }

    public void Untarget()
    {
        targetArrow?.Active = false;
        targetShadow?.Active = false;
    }
}
