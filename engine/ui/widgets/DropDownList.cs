/*
 * The constructor makes a row with a button for each option, adds up the heights, puts the rows in
 * a scrolling panel and lays that on a sheet filling the canvas. A row's button or a press on the
 * sheet goes to the owner, which calls Close and so destroys the whole sheet. The panel's place is
 * worked out once, when the list opens.
 */
namespace Engine;

// The open list of a drop-down: below its field, or above where there is more room, and over everything else of the canvas.
sealed class DropDownList
{
    const float Gap = 6,
        Border = 6,
        EdgeOfScreen = 8;

    readonly SceneObject sheet;

    public DropDownList(DropDown owner)
    {
        var canvas = Canvas.Of(owner.Owner)!.Owner;
        var rows = new SceneObject(
            "Content",
            new()
            {
                AnchorMin = new(0, 1),
                AnchorMax = Vector2.One,
                Pivot = new(0, 1),
            }
        )
        {
            new Column { Fit = Fit.Height, Spacing = 2 },
        };
        // Taking off 2 first makes up for the gap added after the last row: three rows of 40 give
        // 10 + 3 * 42 = 136.
        float height = 2 * Border - 2;
        for (int i = 0; i < owner.Options.Count; i++)
        {
            // The lambda needs a copy, because the loop's i is shared by the rows and ends at
            // Count.
            int option = i;
            var row = owner.Row(owner.Options[i], i == owner.Index);
            row.Add(new Button(() => owner.Choose(option)) { PressedScale = 1 });
            row.Add(new Sizing { Flexible = new(1, 0) });
            rows.Add(row);
            height += row.Place!.Size.Y + 2;
        }
        var panel = owner.Panel();
        panel.Add(
            new SceneObject("List", Place.Fill(Border, Border, Border, Border))
            {
                new ScrollView { IsElastic = false },
                rows,
            }
        );
        panel.Place = Below(owner.Owner, canvas, height);
        sheet = new("Options", Place.Fill())
        {
            new Canvas { Order = 1000 },
            new TouchArea(),
            new OnPress(_ => owner.Close()),
            panel,
        };
        canvas.Add(sheet);
    }

    static Place Below(SceneObject field, SceneObject canvas, float height)
    {
        var low = canvas.ToLocal(field.ToWorld(new(field.Rect.Min, 0)));
        var high = canvas.ToLocal(field.ToWorld(new(field.Rect.Max, 0)));
        float roomBelow = low.Y - Gap - canvas.Rect.Bottom - EdgeOfScreen,
            roomAbove = canvas.Rect.Top - high.Y - Gap - EdgeOfScreen;
        // With 300 needed, 200 below and 250 above, it opens upwards, cut to 250 and scrolled.
        bool opensUp = roomBelow < height && roomAbove > roomBelow;
        return new()
        {
            Pivot = new(0, opensUp ? 0 : 1),
            Offset = new Vector2(low.X, opensUp ? high.Y + Gap : low.Y - Gap) - canvas.Rect.Center,
            Size = new(high.X - low.X, MathF.Min(height, opensUp ? roomAbove : roomBelow)),
        };
    }

    public void Close() => sheet.Destroy();
}
