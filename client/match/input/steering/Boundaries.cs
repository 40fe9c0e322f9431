using System.Globalization;
using System.Xml.Linq;

// Colliders for the woods, rocks and water that block walking and sight. The server uses the same map.
static class Boundaries
{
    const string Map = "maps/battlefield.xml";

    public static SceneObject Create()
    {
        var all = new SceneObject("Boundaries");
        foreach (var wood in Resources.Read(Map, text => XElement.Parse(text)).Descendants("Forest"))
            all.Add(new PolygonCollider { Layer = "Boundaries", Points = [.. wood.Elements("P").Select(PlaceOf)] });
        return all;
    }

    static Vector2 PlaceOf(XElement point) => new(Number(point, "x"), Number(point, "y"));

    static float Number(XElement point, string name) => float.Parse(point.Attribute(name)!.Value, CultureInfo.InvariantCulture);
}
