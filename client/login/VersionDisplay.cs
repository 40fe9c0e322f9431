// Shows the game's version.
public sealed class VersionDisplay : Component
{
    protected override void FirstStep() => Owner.Find<Label>()!.Text = Quorvale.Version.Client;
}
