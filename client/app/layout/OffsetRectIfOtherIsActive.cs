// Offsets an element while another object is active.
public sealed class OffsetRectIfOtherIsActive : Component
{
    public required SceneObject other;
    public Vector2 offset;

    Vector2 original;

    protected override void FirstStep() => original = Owner.Place!.Offset;

    protected override void Step() => Owner.Place!.Offset = other.IsActive ? original + offset : original;
}
