// Draws the paths of the player's legends on the minimap.
public class LegendPathsMiniMap : Component
{
    // Seconds. A new path usually replaces it sooner.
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
