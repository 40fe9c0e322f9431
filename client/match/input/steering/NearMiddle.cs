// Limits its width on very wide screens, so that elements at the sides stay in sight.
sealed class NearMiddle : Component
{
    // Canvas units.
    const float Widest = 1680;

    protected override void Activated() => Fit();

    protected override void LateStep() => Fit();

    void Fit() => Owner.Place!.Size = new(MathF.Min(0, Widest - Owner.Parent!.Size.X), 0);
}
