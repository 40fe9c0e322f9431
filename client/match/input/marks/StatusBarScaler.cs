// Cancels out the unit's scale, so that an attached bar keeps its own size.
public sealed class StatusBarScaler : Component
{
    protected override void FirstStep() => Owner.LocalScale = Vector3.One / Vector3.Abs(Owner.FindAbove<Unit>()!.Owner.LocalScale);
}
