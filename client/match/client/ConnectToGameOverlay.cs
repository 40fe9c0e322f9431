// Keeps the loading screen across the scene change and fades it out when the match has started.
public sealed class ConnectToGameOverlay : Component
{
    // Seconds. The first units arrive just after the match starts; the delay hides them popping in.
    const float FadeDelay = 0.2f,
        FadeTime = 0.3f;

    // Creating the first units can take a slow machine one long frame, which must not use up the delay.
    const float LongestStep = 0.05f;

    public required Group group;

    float sinceStart;

    protected override void FirstStep() => Owner.KeepOverScenes();

    protected override void Step()
    {
        if (Game.instance.Exists() && Game.instance.waitingForOpponent is { Active: false })
            sinceStart += MathF.Min(Time.RealStep, LongestStep);
        group.Alpha = 1 - Math.Clamp((sinceStart - FadeDelay) / FadeTime, 0, 1);
        if (group.Alpha == 0 || Scenes.Current == "Town")
            Owner.Destroy();
    }
}
