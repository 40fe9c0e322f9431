/// <summary>Name tags and ribbons shown over the world.</summary>
static class Signs
{
    /// <summary>A building's name on a plate with an arrow pointing down. <c>place</c> is the arrow's tip.</summary>
    public static SceneObject NameTag(string icon, string term, Place place)
    {
        var name = Texts.Name(term, Place.Center(0, 20));
        name.Label.Fit = Fit.Width;
        var plate = new SceneObject("Plate", Place.Center(0, 34, 0, 40))
        {
            Kit.Piece("name-tag"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(10, 0, 16, 0),
                Spacing = 6,
                Align = new(0, 0.5f),
            },
            Kit.Icon(icon, Place.Center(28, 28)),
            name,
        };
        return new(term, place)
        {
            plate,
            new SceneObject("Tip", Place.Center(0, 8, 24, 18)) { Kit.Piece("name-tag-arrow") },
        };
    }

    /// <summary>A ribbon, 54 high. <c>color</c> is "own", "enemy" or "gold".</summary>
    public static SceneObject Ribbon(string color, string term, Place place)
    {
        var words = Texts.OverWorld(term, Place.Fill(50, 0, 50, 12), 22);
        if (color == "gold")
            words.Label.OutlineColor = Palette.InkOnGold;
        return new(term, place) { Kit.Piece($"ribbon-{color}"), words };
    }
}
