/// How many pictures a second the player sees, for who wants to know.
sealed class FrameRate : Component
{
    int frames;
    float since;

    public static SceneObject Create()
    {
        var number = Texts.OverWorld("", Place.BottomLeft(8, 4, 80, 16), 13, TextAlign.Left);
        number.Add(new FrameRate());
        return number;
    }

    protected override void Step()
    {
        frames++;
        if (Time.Real < since + 1)
            return;
        Owner.Label.Text = QuorvaleSettings.DisplayFPSStats() ? $"{frames / (Time.Real - since):0}" : "";
        (frames, since) = (0, Time.Real);
    }
}
