// A settings row with a volume slider. Its page sets the slider to the stored volume.
sealed class VolumeSlider(Slider slider, Label percent) : Component
{
    float shown = -1;

    public static SceneObject Create(string icon, string term, Action<float> store)
    {
        var percent = Texts.Caption("", Place.Right(16, 1, 48, 24), TextAlign.Right);
        var slider = Controls.Slider(Place.Right(90, 1, 270, 44), store);
        var name = Texts.Name(term, Place.Fill(62, 0, 384, 3));
        var row = Lists.Row(term, 52, Kit.Icon(icon, Place.Left(16, 1, 32, 32)), name, slider, percent);
        row.Add(new VolumeSlider(slider.Slider, percent.Label));
        return row;
    }

    protected override void Step()
    {
        if (shown == slider.Value)
            return;
        shown = slider.Value;
        percent.Text = $"{shown * 100:0}%";
    }
}
