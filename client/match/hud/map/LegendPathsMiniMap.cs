// Where the player's legends are going, on the small map.
public class LegendPathsMiniMap : Component
{
    // Seconds; the next one usually comes before.
    const float Life = 2;

    public required MiniMap map;

    // By unit id.
    readonly Dictionary<int, SceneObject> lines = [];

    public void SetPath(Unit unit, Fields data)
    {
        if (lines.Remove(unit.id, out var last))
            last.Destroy();
        var line = new Polyline { Color = Palette.Gold, Width = 3 };
        line.SetPoints([.. data.List("path").Objects.Select(place => map.ToMap(place.Point("x", "y")))]);
        var element = new SceneObject("Path", Place.Fill()) { line };
        Owner.Add(element);
        element.Destroy(Life);
        lines[unit.id] = element;
    }
}
