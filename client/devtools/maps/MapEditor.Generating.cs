// Finding ways around the obstacles.
sealed partial class MapEditor
{
    // How far a waypoint lies from the corner that it leads around, in game units on the ground.
    const float CornerDistance = 1;

    // Hulls are cut off after this many corners.
    const int MostCorners = 30;

    // Of two neighbours in nearly the same direction, in degrees, only the nearer one stays linked.
    const float Cone = 7.5f;

    // Replaces all waypoints without a title by new ones around every obstacle.
    public void GenerateNavPoints()
    {
        if (World.FindByTag(Boundaries.Tag) is not { } boundaries)
        {
            Log.Error($"No waypoints are made: nothing is tagged \"{Boundaries.Tag}\"");
            return;
        }
        foreach (var waypoint in Waypoints.ToList())
        {
            waypoint.Unlink();
            if (waypoint.title == "")
                waypoint.Owner.DestroyNow();
        }
        nextId = FreeId();
        boundaries.FindAllBelow<PolygonCollider>().ForEach(GenerateConvexHull);
        Owner.FindAllBelow<PolygonCollider>().ForEach(GenerateConvexHull);
    }

    // Goes around the obstacle clockwise, from its leftmost corner on, and adds a waypoint at each corner of its hull.
    public void GenerateConvexHull(PolygonCollider obstacle)
    {
        if (obstacle.Points.Distinct().Count() < 2)
            return;
        var start = obstacle.Points.MinBy(point => point.X);
        var current = start;
        float heading = 0; // clockwise from the top, in radians
        for (int corners = 0; corners < MostCorners; corners++)
        {
            var next = obstacle.Points.Where(point => point != current).MinBy(point => Turn(heading, Bearing(current, point)));
            AddWaypoint(Beside(obstacle.Owner, next));
            if (next == start)
                return;
            heading = Bearing(current, next);
            current = next;
        }
    }

    static float Bearing(Vector2 from, Vector2 to) => MathF.Atan2(to.X - from.X, to.Y - from.Y);

    // How far to turn clockwise, from 0 to a full circle.
    static float Turn(float heading, float bearing)
    {
        float turn = MathF.Tau - (heading - bearing);
        return turn >= MathF.Tau ? turn - MathF.Tau : turn;
    }

    // A place just outside a corner, on the line from the obstacle's centre.
    static Vector3 Beside(SceneObject obstacle, Vector2 corner)
    {
        var way = Vector3.TransformNormal(new(corner, 0), obstacle.Matrix);
        return obstacle.Position + way + way.Unit * new Vector3(1, Game.ELLIPSE_RATIO, 1) * CornerDistance;
    }

    // Links all waypoints that see each other.
    public void GenerateWaypoints()
    {
        var all = Waypoints.ToList();
        foreach (var waypoint in all)
        {
            waypoint.edges.Clear();
            waypoint.edges.AddRange(
                all.Where(other => other != waypoint && Sees(waypoint, other))
                    .OrderBy(other => Distance(waypoint, other))
                    .ThenBy(other => other.Id)
            );
        }
        all.ForEach(Prune);
    }

    static float Distance(Waypoint from, Waypoint to) => Vector2.Distance(from.Owner.Position.AsVector2(), to.Owner.Position.AsVector2());

    static bool Sees(Waypoint from, Waypoint to)
    {
        var place = from.Owner.Position.AsVector2();
        var way = to.Owner.Position.AsVector2() - place;
        return Colliders.Ray(place, way, way.Length()) == null;
    }

    static void Prune(Waypoint waypoint)
    {
        var far = new HashSet<Waypoint>();
        foreach (var near in waypoint.edges)
        foreach (var other in waypoint.edges)
        {
            if (near == other || far.Contains(near) || far.Contains(other))
                continue;
            float between = MathF.Abs(MathF.IEEERemainder(Degrees(waypoint, near) - Degrees(waypoint, other), 360));
            if (between >= Cone)
                continue;
            Log.Debug(MapFile.Text(between));
            far.Add(other);
        }
        foreach (var other in far)
        {
            other.edges.Remove(waypoint);
            waypoint.edges.Remove(other);
        }
    }

    static float Degrees(Waypoint from, Waypoint to) =>
        float.RadiansToDegrees(MathF.Atan2(to.Owner.Y - from.Owner.Y, to.Owner.X - from.Owner.X));
}
