/// Covers the change of scenes, until the match has begun.
public sealed class ConnectToGameOverlay : Component
{
    protected override void FirstStep() => Owner.KeepOverScenes();

    protected override void Step()
    {
        if (Scenes.Current == "Town" || Game.instance.Exists() && Game.instance.waitingForOpponent is { Active: false })
            Owner.Destroy();
    }
}
