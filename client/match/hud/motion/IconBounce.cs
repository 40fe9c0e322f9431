// Takes an icon up a little and down again, at an even pace.
public sealed class IconBounce : Component
{
    // Canvas units a second.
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
