// Draws what has no picture: obstacles, waypoints with their links, the lanes' ways, and what is selected.
sealed class MapLines : Component
{
    static readonly Color obstacle = "#FFB9A890",
        link = "#FFFFFF60",
        point = Color.White;

    // Top, middle and bottom lane, in the file's order.
    static readonly Color[] lanes = ["#FFD35C", "#9BF07A", "#7FD4FF"];

    // In interface units, so that they can be hit at every zoom.
    const float PointSize = 6,
        SelectedPointSize = 11;

    // In game units.
    const float SelectedObjectSize = 1.6f;

    public required Camera camera;
    public required MapHand hand;
    public required DebugLines lines;

    // The last waypoint of each lane so far.
    readonly List<Waypoint> ends = [];
    readonly Vector2[] corners = new Vector2[16];
    List<PolygonCollider> forests = [];

    protected override void FirstStep() => forests = World.FindByTag(Boundaries.Tag)!.FindAllBelow<PolygonCollider>();

    protected override void LateStep()
    {
        lines.Clear();
        foreach (var forest in forests)
            Outline(forest);
        ends.Clear();
        var pieces = MapEditor.instance!.Owner.Children;
        for (int i = 0; i < pieces.Count; i++)
            if (pieces[i].Find<Waypoint>() is { } waypoint)
                Draw(waypoint);
            else if (pieces[i].Find<PolygonCollider>() is { } foot)
                Outline(foot);
        if (hand.Selected is { } selected)
            Ring(selected.Owner, selected is Waypoint ? SelectedPointSize * Unit : SelectedObjectSize, Palette.Gold, 4);
    }

    // An interface unit in the world.
    float Unit => Interface.Scale / camera.PixelsPerUnit;

    void Draw(Waypoint waypoint)
    {
        var place = waypoint.Owner.Position.AsVector2();
        foreach (var neighbour in waypoint.edges)
            if (neighbour.Id > waypoint.Id)
                lines.Add(place, neighbour.Owner.Position.AsVector2(), link, 1.5f);
        Ring(waypoint.Owner, PointSize * Unit, waypoint.title == "" ? point : WayTo(waypoint), 3);
    }

    // Draws the lane's way from the waypoint before this one. Returns the lane's colour.
    Color WayTo(Waypoint waypoint)
    {
        int lane = 0;
        while (lane < ends.Count && ends[lane].title != waypoint.title)
            lane++;
        if (lane == ends.Count)
            ends.Add(waypoint);
        var color = lanes[lane % lanes.Length];
        lines.Add(ends[lane].Owner.Position.AsVector2(), waypoint.Owner.Position.AsVector2(), color, 4);
        ends[lane] = waypoint;
        return color;
    }

    void Outline(PolygonCollider shape)
    {
        for (int i = 0; i < shape.Points.Count; i++)
            lines.Add(At(shape, i), At(shape, (i + 1) % shape.Points.Count), obstacle);
    }

    static Vector2 At(PolygonCollider shape, int corner) => Vector2.Transform(shape.Points[corner], shape.Owner.Matrix);

    // A circle on the ground, which is seen as an ellipse.
    void Ring(SceneObject around, float radius, Color color, float width)
    {
        for (int i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
            corners[i] = around.Position.AsVector2() + new Vector2(cos, sin * Game.ELLIPSE_RATIO) * radius;
        }
        lines.Add(corners, color, width);
    }
}
