// Sways a tree; gusts travel through the town from left to right.
sealed class Swaying : Component
{
    const float Degrees = 0.6f;

    protected override void Step()
    {
        float time = Time.Now - Owner.X * 0.2f;
        Owner.LocalAngle = Degrees * (MathF.Sin(time) + 0.5f * MathF.Sin(2.3f * time));
    }
}
