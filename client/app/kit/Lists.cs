/// <summary>Columns, strips and grids that scroll when their items do not fit. <c>RowList</c> fills them.</summary>
static class Lists
{
    const float BarWidth = 12;

    /// <summary>What a column's scroll bar takes of its width.</summary>
    public const float BarRoom = BarWidth + 8;

    public static SceneObject Column(Place place, params SceneObject[] rows) =>
        Create(place, new Column { Spacing = Space.Tiny, Fit = Fit.Height }, rows);

    public static SceneObject Grid(Place place, float cellWidth, float cellHeight, params SceneObject[] cards) =>
        Create(place, new Grid(cellWidth, cellHeight) { Spacing = new(10), Fit = Fit.Height }, cards);

    /// <summary>Cards side by side, which scroll sideways.</summary>
    public static SceneObject Strip(Place place, float spacing, params SceneObject[] cards)
    {
        var alongLeftEdge = new Place
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = new(0, 1),
            Pivot = new(0, 0.5f),
        };
        return new("List", place)
        {
            new ScrollView { IsHorizontal = true, IsVertical = false },
            new SceneObject("Content", alongLeftEdge)
            {
                new Row
                {
                    Spacing = spacing,
                    Align = new(0, 0.5f),
                    Fit = Fit.Width,
                },
                new OneByOne(),
                cards,
            },
        };
    }

    /// <summary>A list that does not scroll, for a few items.</summary>
    public static SceneObject Fixed(Place place, Layout layout) =>
        new("List", place) { new SceneObject("Content", Place.Fill()) { layout } };

    /// <summary>A row as wide as its column.</summary>
    public static SceneObject Row(string name, float height, params SceneObject[] parts) =>
        new SceneObject(name, Place.Center(0, height)) { Kit.Piece("row"), parts }.Wide();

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
                Size = new(-BarRoom, 0),
            }
        )
        {
            layout,
            new OneByOne(),
            items,
        };
        return new("List", place) { new ScrollView(), content, Bar() };
    }

    /// <summary>A scroll bar for a <c>Strip</c>, to be added to it.</summary>
    public static SceneObject BarBelow(Place place) =>
        new("Scroll bar", place)
        {
            Kit.Piece("scroll-track"),
            new ScrollBar { IsHorizontal = true },
            new SceneObject("Thumb", Place.Fill()) { Kit.Piece("scroll-thumb") },
        };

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
