// Shows the game's version.
public sealed class VersionDisplay : Component
{
    public static readonly string Version = typeof(VersionDisplay).Assembly.GetName().Version!.ToString(3);

    protected override void FirstStep() => Owner.Find<Label>()!.Text = Version;
}
