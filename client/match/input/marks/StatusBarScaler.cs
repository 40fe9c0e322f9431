// Gives what hangs on a unit its own size, however large the unit is.
public sealed class StatusBarScaler : Component
{
    protected override void FirstStep() => Owner.LocalScale = Vector3.One / Vector3.Abs(Owner.FindAbove<Unit>()!.Owner.LocalScale);
}
