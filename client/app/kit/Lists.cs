using Quorvale.Ui;

/// <summary>Things one below the other, or in a grid, that scroll when there are more than fit.</summary>
static class Lists
{
    const float BarWidth = 12;

    public static SceneObject Column(Place place, params SceneObject[] rows) =>
        Create(place, new Column { Spacing = 4, Fit = Fit.Height }, rows);

    public static SceneObject Grid(Place place, float cellWidth, float cellHeight, params SceneObject[] cards) =>
        Create(place, new Grid(cellWidth, cellHeight) { Spacing = new(10), Fit = Fit.Height }, cards);

    /// <summary>Something in a column, as wide as that.</summary>
    public static SceneObject Row(string name, float height, params SceneObject[] parts)
    {
        var row = new SceneObject(name, Place.Center(0, height))
        {
            Kit.Piece("row"),
            new Sizing { Flexible = Vector2.UnitX },
        };
        foreach (var part in parts)
            row.Add(part);
        return row;
    }

    /// <summary>A row that can be pressed.</summary>
    public static SceneObject Choice(string name, float height, Action? action, params SceneObject[] parts)
    {
        var row = Row(name, height, parts);
        row.Add(new QuorvaleButton(action) { PressedScale = 0.98f });
        return row;
    }

    static SceneObject Create(Place place, Layout layout, SceneObject[] items)
    {
        var content = new SceneObject(
            "Content",
            new()
            {
                AnchorMin = new(0, 1),
                AnchorMax = Vector2.One,
                Pivot = new(0, 1),
                Size = new(-BarWidth - 8, 0),
            }
        )
        {
            layout,
            new OneByOne(),
        };
        foreach (var item in items)
            content.Add(item);
        return new("List", place) { new ScrollView(), content, Bar() };
    }

    static SceneObject Bar() =>
        new(
            "Scroll bar",
            new()
            {
                AnchorMin = new(1, 0),
                AnchorMax = Vector2.One,
                Pivot = new(1, 0),
                Size = new(BarWidth, 0),
            }
        )
        {
            Kit.Piece("scroll-track"),
            new ScrollBar(),
            new SceneObject("Thumb", Place.Fill()) { Kit.Piece("scroll-thumb") },
        };
}
