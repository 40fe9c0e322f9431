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

    public void SetTargetArrowColor(Color color)
    {
        targetArrow?.FindBelow<Sprite>(withInactive: true)?.Color = color;
        targetShadow?.FindBelow<Sprite>(withInactive: true)?.Color = color;
    }

    public void Target(bool isTarget)
    {
        targetArrow?.Active = isTarget && display != TargetDisplayType.Shadow;
        targetShadow?.Active = isTarget && display != TargetDisplayType.Arrow;
    }
}
