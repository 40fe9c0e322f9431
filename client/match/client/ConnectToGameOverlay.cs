/// Stays over the change of scenes and fades when the match has begun.
public sealed class ConnectToGameOverlay : Component
{
    const float FadeSeconds = 0.3f;

    public required Group group;

    protected override void FirstStep() => Owner.KeepOverScenes();

    protected override void Step()
    {
        if (Game.instance.Exists() && Game.instance.waitingForOpponent is { Active: false })
            group.Alpha -= Time.RealStep / FadeSeconds;
        if (group.Alpha <= 0 || Scenes.Current == "Town")
            Owner.Destroy();
    }
}
