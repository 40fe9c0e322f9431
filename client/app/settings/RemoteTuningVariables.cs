// Two remotely set tutorial switches. Both are false until this component has been created.
public sealed class RemoteTuningVariables : SingleComponent<RemoteTuningVariables>
{
    public const bool defaultShouldShowTutorial = true;
    public const bool defaultShouldAutoStartTutorialLevels = true;

    public static bool shouldShowTutorial { get; private set; }
    public static bool shouldAutoStartTutorialLevels { get; private set; }

    protected override void Created()
    {
        // When registration fails, the component leaves before its owner is kept over scenes and
        // before the switches are read.
        if (!TryRegister())
        {
            Destroy();
            return;
        }
        Owner.KeepOverScenes();
        HandleRemoteUpdate();
    }

    /// <summary>
    /// Static, so both switches can be read again later without an instance. Each read passes its
    /// default, true, for a key without a remote value.
    /// </summary>
    public static void HandleRemoteUpdate()
    {
        shouldShowTutorial = RemoteSettings.GetBool("shouldShowTutorial", defaultShouldShowTutorial);
        shouldAutoStartTutorialLevels = RemoteSettings.GetBool("shouldAutoStartTutorialLevels", defaultShouldAutoStartTutorialLevels);
    }
}
