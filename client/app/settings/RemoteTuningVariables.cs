// Two switches of the tutorial that are set from outside. They are off until this has been in a scene.
public sealed class RemoteTuningVariables : Component
{
    public const bool defaultShouldShowTutorial = true;
    public const bool defaultShouldAutoStartTutorialLevels = true;

    public static RemoteTuningVariables? instance;

    public static bool shouldShowTutorial { get; private set; }
    public static bool shouldAutoStartTutorialLevels { get; private set; }

    protected override void Created()
    {
        if (instance.Exists())
        {
            Destroy();
            return;
        }
        instance = this;
        Owner.KeepOverScenes();
        HandleRemoteUpdate();
    }

    public static void HandleRemoteUpdate()
    {
        shouldShowTutorial = RemoteSettings.GetBool("shouldShowTutorial", defaultShouldShowTutorial);
        shouldAutoStartTutorialLevels = RemoteSettings.GetBool("shouldAutoStartTutorialLevels", defaultShouldAutoStartTutorialLevels);
    }
}
