/*
 * Turns the editor's XML text into children of the editor's object, and those children back into
 * XML on disk. Load makes three passes, for waypoints, their edges and then objects, because an
 * edge can be resolved only once its neighbour exists. Save writes the children through Write but
 * takes the forests from the tagged boundaries, since Load does not read them. It does not look at
 * IsWhole itself, so the caller has to ask first.
 */
using System.Xml;
using System.Xml.Linq;

// Reading and writing map files.
sealed partial class MapEditor
{
    // False after a fault in the file, which ends the reading early: a saved map would lack the rest.
    public bool IsWhole { get; private set; }

    // Adds the file's pieces to those that are there.
    public void Load()
    {
        // Cleared first and set only after the last pass, so an exception in between leaves it
        // false.
        IsWhole = false;
        try
        {
            var map = MapFile.Parse(waypointXML);
            foreach (var element in map.Descendants("Waypoint"))
                ReadWaypoint(element);
            foreach (var element in map.Descendants("Waypoint"))
                ReadEdges(element);
            foreach (var element in map.Descendants("Object"))
                ReadObject(element);
            IsWhole = true;
        }
        catch (Exception fault) when (fault is XmlException or FormatException)
        {
            Log.Error($"The map could be read in part only: {fault.Message}");
        }
        // Runs after a caught fault too. With 17 as the highest number present FreeId gives 18,
        // but a nextId that already stands at 41 is not lowered.
        nextId = Math.Max(nextId, FreeId());
    }

    /// <summary>
    /// The number is set before the piece's first step, which would otherwise hand out a new one,
    /// as it does for 0. Adding comes last, so an exception while reading leaves no half-filled
    /// piece on the map.
    /// </summary>
    void ReadWaypoint(XElement element)
    {
        var place = MapFile.PlaceOf(element);
        var made = MapMarks.Waypoint();
        made.Name = MapFile.Text(element, "name");
        var waypoint = made.Find<Waypoint>()!;
        waypoint.Id = MapFile.Whole(element, "id");
        waypoint.title = element.Attribute("title")?.Value ?? "";
        Add(made, place);
    }

    void ReadEdges(XElement element)
    {
        var waypoint = GetWayPointById(MapFile.Whole(element, "id"))!;
        foreach (var edge in element.Descendants("Edge"))
        {
            if (!MapFile.TryWhole(edge.Value, out int id))
                throw new FormatException($"an Edge to \"{edge.Value}\"");
            // An edge to 40 lifts nextId to 41 even if there is no waypoint 40. The link is then
            // dropped, but the next new piece does not take the number that the file still
            // mentions.
            nextId = Math.Max(nextId, id + 1);
            if (GetWayPointById(id) is { } neighbour)
                waypoint.edges.Add(neighbour);
        }
    }

    void ReadObject(XElement element)
    {
        var place = MapFile.PlaceOf(element);
        var made = MapMarks.MapObject();
        made.Name = MapFile.Text(element, "name");
        var thing = made.Find<MapObject>()!;
        thing.Id = MapFile.Whole(element, "id");
        // Without the attribute the object keeps its default of -1, for neither side.
        if (element.Attribute("team") != null)
            thing.team = MapFile.Whole(element, "team");
        thing.modifier = element.Attribute("modifier")?.Value ?? "";
        if (element.Attribute("colliderRadius")?.Value is { Length: > 0 } radius && !MapFile.TryNumber(radius, out thing.colliderRadius))
            Log.Error($"Can't parse: {radius}");
        Add(made, place);
    }

    // Returns false, with the reason in the log, if the file stays as it was.
    public bool Save(string path)
    {
        if (World.FindByTag(Boundaries.Tag) is not { } boundaries)
        {
            Log.Error($"The map is not saved: nothing is tagged \"{Boundaries.Tag}\"");
            return false;
        }
        // XElement flattens the sequences and skips nulls, which is how the waypoints that Write
        // turns down drop out.
        var map = new XElement("Map", Owner.Children.Select(Write), boundaries.FindAllBelow<PolygonCollider>().Select(WriteForest));
        try
        {
            SafeFile.Write(path, map.ToString(SaveOptions.DisableFormatting), isSecret: false);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The map is not saved: {fault.Message}");
            return false;
        }
    }

    // Null for waypoints without links or a title, which are not saved.
    static XElement? Write(SceneObject piece)
    {
        // A child without a Waypoint has to carry a MapObject.
        if (piece.Find<Waypoint>() is not { } waypoint)
            return WriteObject(piece.Find<MapObject>()!);
        if (waypoint.edges.Count == 0 && waypoint.title == "")
            return null;
        var element = WritePiece("Waypoint", waypoint);
        if (waypoint.title != "")
            element.Add(new XAttribute("title", waypoint.title));
        // Each waypoint writes its own list only, and ReadEdges fills one side only, so a mutual
        // link stands in the file twice.
        element.Add(waypoint.edges.Select(neighbour => new XElement("Edge", neighbour.Id)));
        return element;
    }

    static XElement WriteObject(MapObject thing)
    {
        var element = WritePiece("Object", thing);
        element.Add(
            new XAttribute("team", thing.team),
            new XAttribute("modifier", thing.modifier),
            new XAttribute("colliderRadius", MapFile.Text(thing.colliderRadius))
        );
        return element;
    }

    static XElement WritePiece(string kind, MapPiece piece) =>
        new(
            kind,
            new XAttribute("x", MapFile.Text(piece.Owner.X)),
            new XAttribute("y", MapFile.Text(piece.Owner.Y)),
            new XAttribute("name", piece.Owner.Name),
            new XAttribute("id", piece.Id)
        );

    /// <summary>
    /// Corners are relative to the collider's object, so they are turned into world coordinates;
    /// the object's own place is not stored.
    /// </summary>
    static XElement WriteForest(PolygonCollider forest)
    {
        Log.Debug($"Add forest: {forest}");
        return new("Forest", forest.Points.Select(corner => WriteCorner(forest.Owner.ToWorld(new(corner, 0)))));
    }

    // Rounded, because the sum of the object's place and its corner's is not quite what was read.
    static XElement WriteCorner(Vector3 corner) =>
        new("P", new XAttribute("x", MapFile.Text(MathF.Round(corner.X, 5))), new XAttribute("y", MapFile.Text(MathF.Round(corner.Y, 5))));
}
