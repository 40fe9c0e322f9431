// Moves an icon up and down at constant speed.
public sealed class IconBounce : Component
{
    // Canvas units per second.
    public required float bounceSpeed;
    public float bounceDistance = 0.1f;

    Vector3 startPosition;
    float way;

    protected override void FirstStep() => startPosition = Owner.LocalPosition;

    protected override void Step()
    {
        way = (way + bounceSpeed * Time.Step) % (2 * bounceDistance);
        Owner.LocalPosition = startPosition + Vector3.UnitY * (bounceDistance - MathF.Abs(way - bounceDistance));
    }
}
