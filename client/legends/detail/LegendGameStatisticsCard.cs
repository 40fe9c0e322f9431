// One figure of a legend's matches, above its title.
sealed class LegendGameStatisticsCard : Component
{
    /// <summary>
    /// The card has no method to fill it: these labels and the icon below are set from outside,
    /// after Create has wired them up.
    /// </summary>
    public required Label title,
        value;
    public required Image icon;

    // The line towards the card on the left.
    public required SceneObject divider;

    /// <summary>
    /// Both texts start empty and the star is only a starting picture, so a card is blank until its
    /// fields are filled.
    /// </summary>
    public static SceneObject Create()
    {
        var icon = Kit.Icon("star", Place.Center(32, 32));
        var value = Texts.Heading("", Place.Center(0, 32));
        // The label is as wide as its text, so the icon keeps its distance from short and long
        // figures alike.
        value.Label.Fit = Fit.Width;
        var title = Texts.Caption("", Place.Fill(Space.Tiny, 48, Space.Tiny, 10), TextAlign.Center);
        var divider = new SceneObject("Divider", Place.Left(0, 0, 1.5f, 52)) { new Image { Color = Palette.Hint.Fade(0.3f) } };
        return new SceneObject("Statistic", Place.Center(0, 80))
        {
            new LegendGameStatisticsCard
            {
                title = title.Label,
                value = value.Label,
                icon = icon.Image,
                divider = divider,
            },
            Stacks.Row("Figure", Place.Fill(0, 12, 0, 36), Space.Small, icon, value),
            title,
            divider,
        }.Wide();
    }
}
