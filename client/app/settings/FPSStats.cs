// How many pictures a second the player sees, for who wants to know.
sealed class FPSStats(Label number) : Component
{
    int frames;
    float since;

    public static SceneObject Create()
    {
        var number = Texts.OverWorld("", Place.Fill(), 13, TextAlign.Left);
        return new("Frame rate", Place.BottomLeft(8, 2, 80, 16)) { new FPSStats(number.Label), number };
    }

    protected override void Activated() => (frames, since) = (0, Time.Real);

    protected override void Step()
    {
        number.Owner.Active = QuorvaleSettings.DisplayFPSStats();
        frames++;
        if (Time.Real < since + 1)
            return;
        if (number.Owner.Active)
            number.Text = $"{frames / (Time.Real - since):0} FPS";
        (frames, since) = (0, Time.Real);
    }
}
