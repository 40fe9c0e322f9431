// A level about stances.
public class GoblinLevel4 : LevelManager
{
    protected override void FirstStep() => SwitchFog(false);

    /// <summary>
    /// Runs at every step while the wheel is open, so the message is sent with a throttle.
    /// </summary>
    protected override void Step()
    {
        if (CommandWheel.instance?.IsShowing() == true)
            SendLevelMessage("hasOpenedStanceMenu", Milestones.Throttle);
    }

    /// <summary>
    /// Knows only the line and the two zooms, and ignores delays. The zoom takes 0 seconds here,
    /// against ZoomTime in ConductedLevel, and is skipped without a camera.
    /// </summary>
    public override void ProcessCommand(Fields data)
    {
        if (data.Text("c") is not { } command)
            return;
        Log.Debug($"Level command: {command}");
        if (command == "line")
            ConductedLevel.DrawLine(data);
        else if (command is "zoomOut" or "zoomIn" && CameraController.instance is { } camera)
            camera.SetScreenWidthInGameUnits(command == "zoomOut" ? ConductedLevel.WideView : camera.screenWidthInGameUnits, 0);
    }
}
