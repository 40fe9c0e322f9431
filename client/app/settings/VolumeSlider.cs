// A settings row with a volume slider.
sealed class VolumeSlider(Slider slider, Label percent, Func<float> volume) : Component
{
    public static SceneObject Create(string icon, string term, Func<float> volume, Action<float> store)
    {
        var percent = Texts.Caption("", Place.Right(16, 1, 48, 24), TextAlign.Right);
        var slider = Controls.Slider(Place.Right(90, 1, 270, 44), store + (value => Write(percent.Label, value)));
        var name = Texts.Name(term, Place.Fill(62, 0, 384, 3));
        var row = Lists.Row(term, 52, Kit.Icon(icon, Place.Left(16, 1, 32, 32)), name, slider, percent);
        row.Add(new VolumeSlider(slider.Slider, percent.Label, volume));
        return row;
    }

    protected override void Activated()
    {
        slider.SetQuietly(volume());
        Write(percent, volume());
    }

    static void Write(Label percent, float volume) => percent.Text = $"{volume * 100:0}%";
}
