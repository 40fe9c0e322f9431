// Bends a row into an arc: moves and tilts its object, which must be the child of a slot in the row.
public sealed class ArcLayoutModifier : Component
{
    // 1 tilts the items along the arc.
    public float rotationRatio;
    public float xOffsetRatio;
    public float circleRadius = 1;

    protected override void LateStep()
    {
        var slot = Owner.Parent!.LocalPosition;
        var center = new Vector3(0, -circleRadius, 0);
        var outward = Vector3.Normalize(slot - center);
        var spot = center + outward * circleRadius;
        Owner.Place!.Offset = new(spot.X - slot.X + xOffsetRatio * slot.X, spot.Y - slot.Y);
        Owner.LocalAngle = float.RadiansToDegrees(MathF.Atan(-outward.X / outward.Y)) * rotationRatio;
    }
}
