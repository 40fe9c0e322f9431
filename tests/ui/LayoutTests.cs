/*
 * Checks where rows, columns and grids put their children, and how a canvas scales with the
 * screen. Item and With build small trees of elements, Show puts them on the canvas and runs a
 * frame, and Places turns the outcome into one string that a test compares. The expected strings
 * therefore count from the parent's upper left corner, downwards, although the elements themselves
 * count upwards.
 */
namespace Tests;

public class LayoutTests : InterfaceTest
{
    static SceneObject Item(float width, float height, params Component[] parts)
    {
        var item = new SceneObject("item", Place.Center(width, height));
        foreach (var part in parts)
            item.Add(part);
        return item;
    }

    /// <summary>
    /// Takes children from an array, which a collection initializer cannot do, and returns the
    /// parent so that calls can be nested.
    /// </summary>
    static SceneObject With(SceneObject element, params SceneObject[] children)
    {
        foreach (var child in children)
            element.Add(child);
        return element;
    }

    // Left, top, width and height of all children, from the element's upper left corner.
    static string Places(SceneObject element) =>
        string.Join(
            " | ",
            element.Children.Select(c =>
            {
                // The rectangle is relative to the child's own position, so both are added to find
                // its upper left corner in the parent's space.
                var corner = c.LocalPosition.AsVector2() + new Vector2(c.Rect.Left, c.Rect.Top);
                // Y grows upwards, so the corner is subtracted from the parent's top to get a
                // distance down. One decimal is kept: 36.67 is written as 36.7.
                return $"{corner.X - element.Rect.Left:0.#} {element.Rect.Top - corner.Y:0.#} {c.Size.X:0.#} {c.Size.Y:0.#}";
            })
        );

    /// <summary>
    /// The parent is 200 by 100. Sharing: 200 less two gaps of 10, the fixed 40 and the minimum 30
    /// leaves 110, split 1 to 2, which gives 36.7 and 30 + 73.3 = 103.3. Shrinking: the widths want
    /// 80 + 100 + 100 = 280 but need only 80 + 0 + 50 = 130, so the 70 to spare covers 70/150 of
    /// each wish above the minimum, giving 46.7 and 73.3. Grid: three cells of 60 with two gaps of
    /// 10 fill 200 exactly, so the fourth starts a row at 30 + 5 = 35.
    /// </summary>
    public static TheoryData<string, Layout, SceneObject[], string> Cases() =>
        new()
        {
            {
                "a row",
                new Row { Spacing = 10, Padding = new(5) },
                [Item(50, 20), Item(30, 40)],
                "5 5 50 20 | 65 5 30 40"
            },
            {
                "in the middle",
                new Row { Align = new(0.5f) },
                [Item(50, 20), Item(30, 40)],
                "60 40 50 20 | 110 30 30 40"
            },
            {
                "a column",
                new Column { Align = new(1, 0) },
                [Item(50, 20), Item(30, 40)],
                "150 40 50 20 | 170 60 30 40"
            },
            {
                "what is left over is shared",
                new Row { Spacing = 10 },
                [
                    Item(40, 20),
                    Item(0, 20, new Sizing { Flexible = new(1, 1) }),
                    Item(0, 20, new Sizing { Flexible = new(2, 0), Min = new(30, 0) }),
                ],
                "0 0 40 20 | 50 0 36.7 100 | 96.7 0 103.3 20"
            },
            {
                "what is missing is taken down to the minimum",
                new Row(),
                [
                    Item(80, 20),
                    Item(0, 20, new Row { Fit = Fit.Width, Padding = new(50, 0) }, new Sizing { Flexible = new(1, 0) }),
                    Item(0, 20, new Row { Fit = Fit.Width, Padding = new(50, 0) }, new Sizing { Min = new(50, 0) }),
                ],
                "0 0 80 20 | 80 0 46.7 20 | 126.7 0 73.3 20"
            },
            {
                "a grid",
                new Grid(60, 30) { Spacing = new(10, 5) },
                [Item(1, 1), Item(1, 1), Item(1, 1), Item(1, 1)],
                "0 0 60 30 | 70 0 60 30 | 140 0 60 30 | 0 35 60 30"
            },
            {
                "groups that fit their content",
                new Column { Spacing = 4 },
                [
                    With(Item(0, 0, new Row { Fit = Fit.Both, Padding = new(3) }), Item(20, 10), Item(20, 30)),
                    With(Item(200, 0, new Grid(90, 10) { Fit = Fit.Height }), Item(1, 1), Item(1, 1), Item(1, 1)),
                    Item(10, 10),
                ],
                "0 0 46 36 | 0 40 200 20 | 0 64 10 10"
            },
        };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Children_stand_in_order(string what, Layout layout, SceneObject[] children, string places)
    {
        var element = Show(With(new SceneObject(what, Place.Center(200, 100)) { layout }, children));
        Assert.Equal(places, Places(element));
    }

    [Fact]
    public void What_changes_inside_moves_what_stands_outside_in_the_same_frame()
    {
        var text = new Label("one") { Fit = Fit.Height, Size = 20 };
        var line = Item(0, 0, text, new Sizing { Flexible = new(1, 0) });
        var inner = With(Item(0, 0, new Sizing { Flexible = new(1, 0) }, new Column { Fit = Fit.Height }), line);
        var below = Item(10, 10);
        var list = Show(With(new SceneObject("list", Place.Center(200, 100)) { new Column() }, inner, below));
        Assert.Equal("0 0 200 25 | 0 25 10 10", Places(list));
        // The new height has to pass from the label through line and inner to the list within one
        // frame: three lines of 25 make 75, and below moves down by 50.
        text.Text = "a text that is so long that it needs more than one line";
        host.Frame();
        Assert.Equal("0 0 200 75 | 0 75 10 10", Places(list));
        inner.Active = false;
        host.Frame();
        // Only the end of the string is compared, which leaves open where the inactive child
        // stands; below must close the gap it left.
        Assert.EndsWith("0 0 10 10", Places(list));
        inner.Active = true;
        below.SiblingIndex = 0;
        host.Frame();
        Assert.Equal("0 0 10 10 | 0 10 200 75", Places(list));
    }

    [Theory]
    [InlineData(1024, 768, 1280, 960)]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(2560, 1080, 1706.67f, 720)]
    [InlineData(3840, 2160, 1280, 720)]
    public void A_canvas_has_at_least_1280_by_720_units(int width, int height, float across, float up)
    {
        var large = new HeadlessHost(width, height);
        var sheet = new SceneObject("sheet") { new Canvas() }.Spawn();
        large.Frame();
        // The smaller of width/1280 and height/720 is the scale. For 1024×768 that is 0.8, so the
        // height is 768/0.8 = 960 units; for 2560×1080 it is 1.5, so the width is 1706.67.
        Assert.Equal(across, sheet.Size.X, 0.01);
        Assert.Equal(up, sheet.Size.Y, 0.01);
        var corners = new Vector3[4];
        sheet.WorldCorners(corners);
        Assert.Equal(0, corners[0].Length(), 0.01);
        // World corners are in pixels, unlike Size: the first lies at the origin and the third at
        // the full screen width.
        Assert.Equal(width, corners[2].X, 0.01);
    }
}
