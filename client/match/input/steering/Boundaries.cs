using System.Xml.Linq;

// Colliders for the woods, rocks and water that block walking. The server uses the same map.
static class Boundaries
{
    // Finds the object that holds them all.
    public const string Tag = "Boundaries";

    // Those in this layer also block sight; what lies in the river is low enough to look across.
    const string High = "Boundaries",
        Low = "Water";

    public static SceneObject Create() => Create(MapFile.OfGame);

    public static SceneObject Create(XElement map)
    {
        var all = new SceneObject("Boundaries");
        all.Tag = Tag;
        var water = new Water(new BattlefieldMap());
        foreach (var forest in map.Descendants("Forest"))
            all.Add(Forest([.. forest.Elements("P").Select(MapFile.PlaceOf)], water));
        return all;
    }

    // The object lies in the middle of its corners, from where the map editor tells which side of a corner is outside.
    static SceneObject Forest(Vector2[] corners, Water water)
    {
        var middle = corners.Aggregate(Vector2.Zero, Vector2.Add) / Math.Max(1, corners.Length);
        string layer = water.Surrounds(middle) ? Low : High;
        var outline = new PolygonCollider { Layer = layer, Points = [.. corners.Select(corner => corner - middle)] };
        return new SceneObject("Forest") { outline }.At(middle.X, middle.Y);
    }
}
