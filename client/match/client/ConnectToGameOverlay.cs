// Stays over the change of scenes and fades when the match has begun.
public sealed class ConnectToGameOverlay : Component
{
    // Seconds from the start of the match: the first units come a moment after it, and should not be seen to.
    const float Lingers = 0.2f,
        Fades = 0.3f;

    public required Group group;

    float sinceStart;

    protected override void FirstStep() => Owner.KeepOverScenes();

    protected override void Step()
    {
        if (Game.instance.Exists() && Game.instance.waitingForOpponent is { Active: false })
            sinceStart += Time.RealStep;
        group.Alpha = 1 - Math.Clamp((sinceStart - Lingers) / Fades, 0, 1);
        if (group.Alpha == 0 || Scenes.Current == "Town")
            Owner.Destroy();
    }
}
