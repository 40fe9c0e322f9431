// A shell that follows its unit at half its height.
public abstract class BodyShellEffect : ShellEffect
{
    public required FollowUnit follower;

    protected override void Step()
    {
        follower.offset = new(0, unit.Exists() ? unit.Height / 2 : 0, 0);
        base.Step();
    }
}
