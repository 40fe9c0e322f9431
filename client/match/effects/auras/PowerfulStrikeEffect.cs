// Rays behind a unit that strikes harder.
public sealed class PowerfulStrikeEffect : Effect
{
    // Behind the unit.
    const float Depth = 1.3f;

    public required FollowUnit follower;

    protected override void Step()
    {
        float height = unit.Exists() ? unit.Height : 0;
        Owner.LocalScale = new(height / 2);
        follower.offset = new(0, height / 8, Depth);
    }
}
