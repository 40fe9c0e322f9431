// Tells the server what the player sees: it sends only the units there.
public sealed partial class CameraController
{
    // Seconds, and game units that count as a jump.
    const float LeastPause = 0.1f,
        LongestPause = 10,
        Jump = 4;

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
        bool isNews = report != lastReport || game.units.Count == 0;
        if (Vector2.Distance(report.Place, lastReport.Place) <= Jump && pause <= (isNews ? LeastPause : LongestPause))
            return;
        (lastCameraServerUpdate, lastReport) = (Time.Real, report);
        float height = HeightFor(report.Width),
            width = height * camera.Region.Width / camera.Region.Height;
        var data = new Fields(5).Put("x", report.Place.X).Put("y", report.Place.Y).Put("w", width).Put("h", height);
        SFSManager.Send("c", followed == null ? data : data.Put("s", followed.id));
    }
}
