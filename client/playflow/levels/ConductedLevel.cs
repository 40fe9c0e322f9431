// A tutorial that the server conducts: it carries out the server's commands, at once or after a delay.
public abstract class ConductedLevel : LevelManager
{
    // Seconds, and game units across the screen.
    public const float ZoomTime = 2,
        WideView = 20;

    /// <summary>
    /// Holds the delayed commands so that DropWaitingCommands can stop them. Those already carried
    /// out stay in the list until it is cleared.
    /// </summary>
    readonly List<Sequence> waiting = [];
    /// <summary>
    /// Hiding is final: once this is set, a later "showJoystickHelper" leaves the helper hidden.
    /// </summary>
    bool hasHiddenJoystick;

    // The latest way that was drawn on the ground.
    SceneObject? way;

    /// <summary>
    /// Null while the interface is not there, in which case the commands for the helper change
    /// nothing on screen.
    /// </summary>
    static SceneObject? JoystickHelper => Hud.instance?.controlInterface?.joystick.howToUseJoystickAnimation;

    /// <summary>
    /// Field "d" is the delay in seconds and "c" the command. Delays run side by side: a command
    /// with 3 followed by one with 1 is carried out second. Without "c" the command is empty and
    /// matches no case.
    /// </summary>
    public override void ProcessCommand(Fields data)
    {
        float delay = data.Float("d");
        if (delay == 0)
            Obey(data.Text("c") ?? "", data);
        else
            waiting.Add(Run(ObeyLater(delay, data)));
    }

    IEnumerable<Wait> ObeyLater(float delay, Fields data)
    {
        yield return Wait.Seconds(delay);
        Obey(data.Text("c") ?? "", data);
    }

    protected void DropWaitingCommands()
    {
        waiting.ForEach(command => command.Stop());
        waiting.Clear();
    }

    /// <summary>
    /// Levels override this to add commands of their own and call it for the shared ones. An
    /// unknown command is only logged.
    /// </summary>
    protected virtual void Obey(string command, Fields data)
    {
        Log.Debug($"Execute command: {command}");
        switch (command)
        {
            case "showJoystickHelper":
                JoystickHelper?.Active = !hasHiddenJoystick;
                break;
            case "hideJoystickHelper":
                hasHiddenJoystick = true;
                JoystickHelper?.Active = false;
                break;
            case "hideTowerTargettingRadius":
                UserInterface.instance?.isHidingTowerTargetIndicator = true;
                break;
            case "showTowerTargettingRadius":
                UserInterface.instance?.isHidingTowerTargetIndicator = false;
                break;
            case "showRightHudPanel":
                ShowRightPanel(true);
                break;
            case "hideLaneChangeNotifications":
                UserInterface.instance?.hideLaneChangeNotifications = true;
                break;
            case "zoomOut":
                CameraController.instance?.SetScreenWidthInGameUnits(data.Float("zoom", WideView), ZoomTime);
                break;
            case "zoomIn":
                // Returns to the width that the camera itself keeps as its usual one.
                CameraController.instance?.SetScreenWidthInGameUnits(CameraController.instance.screenWidthInGameUnits, ZoomTime);
                break;
            case "line":
                way = DrawLine(data);
                break;
            case "eraseLine":
                way?.Destroy();
                way = null;
                break;
        }
    }

    /// <summary>
    /// Static so that GoblinLevel4, which is no ConductedLevel, can use it too. The result is null
    /// if the effect is not available.
    /// </summary>
    public static SceneObject? DrawLine(Fields data)
    {
        var line = EffectsManager.GetGeneralEffect("LineEffect");
        line?.Find<LineEffect>()?.Init(data);
        return line;
    }
}
