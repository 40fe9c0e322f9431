/// A row with how loud something is.
sealed class VolumeSlider(Func<float> volume) : Component
{
    public static SceneObject Create(string icon, string term, Func<float> volume, Action<float> store)
    {
        var row = Lists.Row(
            term,
            52,
            Kit.Icon(icon, Place.Left(14, 1, 32, 32)),
            Texts.Name(term, Place.Fill(58, 0, 330, 3)),
            Controls.Slider(Place.Right(34, 1, 270, 44), store)
        );
        // The component has to sit on the row itself, because `Activated` reaches the slider
        // through `Owner`.
        row.Add(new VolumeSlider(volume));
        return row;
    }

    /// <summary>
    /// Reads the volume anew at each activation, so a change made elsewhere shows by then.
    /// </summary>
    protected override void Activated() => Owner.Slider.SetQuietly(volume());
}
