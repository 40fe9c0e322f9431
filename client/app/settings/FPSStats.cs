// Shows the frame rate if the player has switched that on.
sealed class FPSStats(Label number) : Component
{
    int frames;
    float since;

    public static SceneObject Create()
    {
        var number = Texts.OverWorld("", Place.Fill(), 13, TextAlign.Left);
        return new("Frame rate", Place.TopLeft(8, -1, 80, 14)) { new FPSStats(number.Label), number };
    }

    protected override void Activated() => Restart();

    void Restart()
    {
        frames = 0;
        since = Time.Real;
    }

    protected override void Step()
    {
        // This component sits on the label's parent, so it keeps stepping while the label is
        // hidden and can show it again.
        number.Owner.Active = QuorvaleSettings.DisplayFPSStats();
        frames++;
        if (Time.Real < since + 1)
            return;
        // Divides by the time that really passed: 61 frames in 1.02 seconds show as 60 FPS.
        if (number.Owner.Active)
            number.Text = $"{frames / (Time.Real - since):0} FPS";
        Restart();
    }
}
