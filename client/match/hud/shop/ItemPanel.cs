/// What the panels that tell of an item have in common.
static class ItemPanel
{
    public static SceneObject Create(string name, Place place, Component about, SceneObject picture, SceneObject title, params SceneObject[] more)
    {
        var panel = new SceneObject(name, place)
        {
            Kit.Piece("panel-hud"),
            new Column { Fit = Fit.Height, Padding = new(16), Spacing = 10 },
            about,
            Line("Header", 56, new("Ground", Place.Left(0, 0, 56, 56)) { Kit.Piece("slot") }, picture, title),
        };
        foreach (var part in more)
            panel.Add(part);
        return panel;
    }

    public static SceneObject Picture() => new("Picture", Place.Left(6, 0, 44, 44)) { new Image { KeepsAspect = true } };

    public static SceneObject Title()
    {
        var title = Texts.Body("", Place.Fill(66, 0, 0, 0));
        (title.Label.Size, title.Label.Weight) = (18, Weight.Bold);
        return title;
    }

    public static SceneObject Paragraph(Color color)
    {
        var text = Texts.Paragraph("", color: color);
        text.Label.Size = 14;
        return text;
    }

    /// Gold, and what to do about it.
    public static SceneObject Price(SceneObject number, SceneObject button)
    {
        number.Label.Size = 20;
        return Line("Price", 56, Kit.Icon("coin", Place.Left(0, 0, 34, 34)), number, button);
    }

    public static SceneObject Number() => Texts.Name("", Place.Fill(40, 0, 116, 0));

    public static SceneObject Line(string name, float height, params SceneObject[] parts)
    {
        var line = new SceneObject(name, Place.Center(0, height)) { new Sizing { Flexible = Vector2.UnitX } };
        foreach (var part in parts)
            line.Add(part);
        return line;
    }
}
