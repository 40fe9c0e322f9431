// Turns a map file into pieces that developers move and link, and writes them back.
sealed partial class MapEditor : SingleComponent<MapEditor>
{
    public const string Name = "MapEditor";

    // The number of the next piece.
    public static int nextId;

    // The map file's text.
    public required string waypointXML;

    // New waypoints lie at most this far from the middle.
    public Vector2 reach = new(26, 24);

    IEnumerable<Waypoint> Waypoints => Owner.Children.Select(child => child.Find<Waypoint>()).OfType<Waypoint>();

    protected override void Created()
    {
        if (TryRegister())
            Load();
        else
            Owner.DestroyNow();
    }

    public Waypoint? GetWayPointById(int id) => Waypoints.FirstOrDefault(point => point.Id == id);

    // Null where no waypoint may lie: too far out, or inside an obstacle.
    public Waypoint? AddWaypoint(Vector3 position)
    {
        var place = position.AsVector2();
        bool isTooFar = MathF.Abs(place.X) > reach.X || MathF.Abs(place.Y) > reach.Y;
        if (isTooFar || Colliders.At(place) != null)
            return null;
        return Add(MapMarks.Waypoint(), place).Find<Waypoint>();
    }

    SceneObject Add(SceneObject piece, Vector2 place)
    {
        piece.LocalPosition = new(place, 0);
        Owner.Add(piece);
        return piece;
    }

    int FreeId() => Owner.Children.Max(child => child.Find<MapPiece>()?.Id) + 1 ?? 1;
}
