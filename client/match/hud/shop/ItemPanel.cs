// The parts shared by the buy and sell panels.
static class ItemPanel
{
    /// <summary>
    /// The column stacks the lines in the order given and fits the panel's height to them, so the
    /// place may have a height of 0. `about` sits on the panel itself, where ShopScreen finds it.
    /// </summary>
    public static SceneObject Create(string name, Place place, Component about, params SceneObject[] lines) =>
        new(name, place)
        {
            Kit.Piece("panel"),
            new Column
            {
                Fit = Fit.Height,
                Padding = new(16),
                Spacing = 8,
            },
            about,
            lines,
        };

    /// <summary>
    /// The picture of 44 starts at 6 on a ground of 56, which leaves 6 on either side. The ground
    /// is listed first, so that it lies behind the picture.
    /// </summary>
    public static SceneObject Header(SceneObject picture, SceneObject title) =>
        Line("Header", 56, new("Ground", Place.Left(0, 0, 56, 56)) { Kit.Piece("slot") }, picture, title);

    public static SceneObject Picture() => new("Picture", Place.Left(6, 0, 44, 44)) { new Image { KeepsAspect = true } };

    public static SceneObject Title()
    {
        // Starts at 66, which clears the 56 of the header's ground by 10.
        var title = Texts.Body("", Place.Fill(66, 0, 0, 0), size: 18);
        title.Label.Weight = Weight.Bold;
        return title;
    }

    // What the item does.
    public static SceneObject Effects() => Paragraph(Palette.Gain);

    // What people say about it.
    public static SceneObject Description() => Paragraph(Palette.Second);

    static SceneObject Paragraph(Color color) => Texts.Paragraph("", color: color, size: 14);

    // A row with a price and the buy or sell button.
    public static SceneObject Price(SceneObject number, SceneObject button) =>
        Line("Price", 56, Kit.Icon("coin", Place.Left(0, 0, 34, 34)), number, button);

    /// <summary>
    /// The margins keep the number clear of its neighbours in the price row: 40 for the coin of 34,
    /// and 116 for a button of 112.
    /// </summary>
    public static SceneObject Number() => Texts.Name("", Place.Fill(40, 0, 116, 0), size: 20);

    /// <summary>
    /// The width of 0 is only a start: the flexible sizing lets the line take the width that the
    /// column offers, while its height stays fixed.
    /// </summary>
    public static SceneObject Line(string name, float height, params SceneObject[] parts) =>
        new(name, Place.Center(0, height))
        {
            new Sizing { Flexible = Vector2.UnitX },
            parts,
        };
}
