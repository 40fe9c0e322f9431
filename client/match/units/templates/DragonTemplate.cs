// The template of the river dragon, with its slay-or-capture panel.
static class DragonTemplate
{
    // Canvas units for each game unit.
    const float Units = 80;

    // Game units. The panel is at chest height, because the head is off screen for a legend standing below the dragon.
    const float PanelHeight = 1.2f;

    // Canvas units.
    const float ChoiceWidth = 200,
        ChoiceHeight = 72;

    // The distance in game units within which the snoring is at full volume.
    const float Earshot = 3;

    public static SceneObject Create()
    {
        SceneObject slay = Choice(Buttons.Danger("SLAY", Place.Left(0, 0, ChoiceWidth, ChoiceHeight)), "Your side hits harder"),
            capture = Choice(Buttons.Confirm("CAPTURE", Place.Right(0, 0, ChoiceWidth, ChoiceHeight)), "It fights for your side");
        var panel = new SceneObject("Slay Or Capture", Place.Center(2 * ChoiceWidth + 12, ChoiceHeight))
        {
            new Canvas(CanvasKind.World) { Layer = HealthBars.Layer + 1 },
            new KeepUnmirrored(),
            new BesideHud(),
            slay,
            capture,
        };
        panel.LocalPosition = new(0, PanelHeight, -5);
        panel.LocalScale = new(1 / Units);
        panel.Active = false; // until the server asks, which it does at once if the dragon comes into view beaten
        var snoring = new SoundSource
        {
            Clip = SoundClips.VariantsOf("dragon-snore")[0],
            Bus = SoundBus.Effects,
            Loops = true,
            Blend = 1,
            NearDistance = Earshot,
        };
        var dragon = new Dragon
        {
            slayOrCapturePanel = panel,
            timeTillAutomaticallyCapturesText = capture.Label,
            snoring = snoring,
        };
        slay.Button.Action = dragon.SlayButton;
        capture.Button.Action = dragon.CaptureButton;
        var made = FigureTemplate.Create("riverDragon", dragon);
        dragon.selectionCanvasScaling.X = 1; // its body is as wide as it looks
        made.Add(panel);
        made.Add(new SceneObject("Snoring") { snoring, new QuorvaleSound(), new FadeOutSound() });
        return made;
    }

    // Adds a line that says what the victors gain by it.
    static SceneObject Choice(SceneObject button, string gain)
    {
        button.FindChild("Face")!.Place = Place.Fill(12, 6, 12, 30);
        button.Add(Texts.OverWorld(gain, Place.Bottom(0, 14, ChoiceWidth - 20, 20), 15));
        return button;
    }
}
