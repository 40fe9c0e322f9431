/// The river dragon and the question what becomes of it.
static class DragonTemplate
{
    /// Canvas units for each game unit.
    const float Units = 80;

    public static SceneObject Create()
    {
        var slay = Buttons.Danger("SLAY", Place.Left(0, 0, 150, 52));
        var capture = Buttons.Confirm("CAPTURE", Place.Right(0, 0, 190, 52));
        var panel = new SceneObject("Slay Or Capture", Place.Center(352, 52))
        {
            new Canvas(CanvasKind.World),
            new StaysReadable(),
            slay,
            capture,
        };
        panel.LocalPosition = new(0, 4.6f, -5);
        panel.LocalScale = new(1 / Units);
        var dragon = new Dragon { slayOrCapturePanel = panel, timeTillAutomaticallyCapturesText = capture.Label };
        slay.Button.Action = dragon.SlayButton;
        capture.Button.Action = dragon.CaptureButton;
        var made = FigureTemplate.Create("riverDragon", dragon);
        made.Add(panel);
        return made;
    }
}
