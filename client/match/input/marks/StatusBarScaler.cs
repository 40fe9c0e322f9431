// Cancels out the unit's scale and mirroring, so that an attached bar keeps its own size and can be read.
public sealed class StatusBarScaler : Component
{
    protected override void FirstStep() => Owner.LocalScale = Vector3.One / Owner.FindAbove<Unit>()!.Owner.LocalScale;
}
