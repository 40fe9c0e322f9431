/*
 * Reads a map's XML into objects, lanes, walkable ground and a pathfinder. Load is the only way
 * in; the constructor then builds the parts in the order in which they need each other, and the
 * small static readers turn attributes into values or throw.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Quorvale.Battlefield;

// The battlefield as the map file describes it: objects, forests and lanes (the waypoints with the lane's title, in order).
sealed class BattleMap
{
    BattleMap(XElement map)
    {
        Objects = [.. map.Descendants("Object").Select(Object)];
        var points = map.Descendants("Waypoint").Where(point => point.Attribute("title") != null);
        // GroupBy keeps the order of the file within each title, and that order becomes the course
        // of the lane.
        Lanes = points.GroupBy(point => Text(point, "title"), Place).ToDictionary(lane => lane.Key, lane => new Lane(lane.Key, [.. lane]));
        var woods = map.Descendants("Forest").Select(forest => forest.Elements("P").Select(Place).ToArray());
        // Needs Objects to be filled already, because the flood of walkable cells starts at team
        // 0's Nexus.
        Ground = new Ground(woods, Find("Nexus", 0).Place);
        Pathfinder = new Pathfinder(Ground);
    }

    public IReadOnlyList<MapObject> Objects { get; }

    // "top", "mid" and "bot".
    public IReadOnlyDictionary<string, Lane> Lanes { get; }

    public Ground Ground { get; }
    public Pathfinder Pathfinder { get; }

    public static BattleMap Load(string path)
    {
        // A missing attribute or bad number arrives as FormatException, a missing Nexus as
        // InvalidOperationException. Errors in opening the file pass through unchanged.
        try
        {
            return new(XElement.Load(path));
        }
        catch (Exception error) when (error is XmlException or FormatException or InvalidOperationException)
        {
            throw new InvalidDataException($"{Path.GetFileName(path)}: {error.Message}");
        }
    }

    /// <summary>
    /// Without a team it finds only objects of team -1, not those of any team. No match throws; of
    /// several, the first in the file wins.
    /// </summary>
    public MapObject Find(string name, int team = -1) => Objects.First(thing => thing.Name == name && thing.Team == team);

    static MapObject Object(XElement element) =>
        new(
            Text(element, "name"),
            (int)Number(element, "team"),
            Text(element, "modifier"),
            Place(element),
            Number(element, "colliderRadius")
        );

    static Vector2 Place(XElement element) => new(Number(element, "x"), Number(element, "y"));

    /// <summary>
    /// The invariant culture reads "0.5" alike on a server whose locale writes a decimal comma.
    /// </summary>
    static float Number(XElement element, string name) => float.Parse(Text(element, name), CultureInfo.InvariantCulture);

    static string Text(XElement element, string name) =>
        element.Attribute(name)?.Value ?? throw new FormatException($"a {element.Name} without \"{name}\"");
}
