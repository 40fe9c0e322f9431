// Drifts to the right and wraps around.
sealed class DriftingCloud(float speed, Box sky) : Component
{
    protected override void Step()
    {
        float x = Owner.LocalPosition.X + speed * Time.Step;
        Owner.LocalPosition = Owner.LocalPosition with { X = x > sky.Right + 3 ? sky.Left - 3 : x };
    }
}
