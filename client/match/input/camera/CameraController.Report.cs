// Reports the view to the server, which sends only the units inside it.
public sealed partial class CameraController
{
    // Seconds between reports, and the camera movement in game units that is reported immediately.
    const float MinReportInterval = 0.1f,
        MaxReportInterval = 10,
        JumpDistance = 4;

    // Real time.
    float lastCameraServerUpdate = float.NegativeInfinity;
    (Vector2 Place, int Unit, float Width) lastReport;

    public void SendScreenUpdate()
    {
        if (SFSManager.instance?.IsConnected() != true || Game.instance is not { state: Game.STATE.PLAY } game)
            return;
        var followed = UserInterface.instance?.followUnit;
        var report = (Place: followed?.position ?? Place, followed?.id ?? -1, Width: desiredScreenWithInGameUnits);
        float pause = Time.Real - lastCameraServerUpdate;
        bool hasChanged = report != lastReport || game.units.Count == 0;
        if (
            Vector2.Distance(report.Place, lastReport.Place) <= JumpDistance
            && pause <= (hasChanged ? MinReportInterval : MaxReportInterval)
        )
            return;
        lastCameraServerUpdate = Time.Real;
        lastReport = report;
        float height = HeightFor(report.Width),
            width = height * camera.Region.Width / camera.Region.Height;
        var data = new Fields(5).Put("x", report.Place.X).Put("y", report.Place.Y).Put("w", width).Put("h", height);
        SFSManager.Send("c", followed == null ? data : data.Put("s", followed.id));
    }
}
