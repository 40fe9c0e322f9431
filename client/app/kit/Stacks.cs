/// <summary>Rows and columns that place their children, so that those need only a size: <c>Place.Center(width, height)</c>.</summary>
static class Stacks
{
    /// <summary>Children side by side, centred as a group unless one of them takes the spare room.</summary>
    public static SceneObject Row(string name, Place place, float spacing, params SceneObject[] children) =>
        new(name, place)
        {
            new Row { Spacing = spacing, Align = new(0.5f) },
            children,
        };

    /// <summary>Children from the top down, each centred.</summary>
    public static SceneObject Column(string name, Place place, float spacing, params SceneObject[] children) =>
        new(name, place)
        {
            new Column { Spacing = spacing, Align = new(0.5f, 1) },
            children,
        };

    /// <summary>Takes the spare room and so pushes its neighbours apart.</summary>
    public static SceneObject Spacer() => new("Spacer", Place.Center(0, 0)) { new Sizing { Flexible = Vector2.One } };

    extension(SceneObject element)
    {
        /// <summary>As wide as its column, or as the spare room of its row.</summary>
        public SceneObject Wide() => Stretch(element, Vector2.UnitX);

        /// <summary>As high as its row, or as the spare room of its column.</summary>
        public SceneObject Tall() => Stretch(element, Vector2.UnitY);
    }

    static SceneObject Stretch(SceneObject element, Vector2 direction)
    {
        var sizing = element.Find<Sizing>() ?? element.Add<Sizing>();
        sizing.Flexible = Vector2.Max(sizing.Flexible, direction);
        return element;
    }
}
