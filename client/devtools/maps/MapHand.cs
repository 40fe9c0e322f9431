// Selects, moves, links and adds the map editor's pieces by mouse.
sealed class MapHand : Component, IPressable, IDraggable
{
    // A click this close to a waypoint hits it, in interface units.
    const float Reach = 14;

    public required Camera camera;
    public required MapAnswer answer;

    Vector2 grip; // from the pointer to the piece
    bool isHeld;

    public MapPiece? Selected
    {
        get => field.Exists() ? field : null;
        private set;
    }

    static SceneObject Map => MapEditor.instance!.Owner;

    Vector2 PlaceOf(Vector2 pointer) => camera.ToWorld(pointer).AsVector2();

    void IPressable.Pressed(Press press)
    {
        Selected = PieceAt(PlaceOf(press.Position));
        isHeld = Selected != null;
        if (isHeld)
            grip = Selected!.Owner.Position.AsVector2() - PlaceOf(press.Position);
    }

    void IPressable.Released(Press press) { }

    // Otherwise the drag moves the view.
    bool IDraggable.Follows(Press press) => isHeld;

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press) => Selected?.Owner.Position = new(Round(PlaceOf(press.Position) + grip), 0);

    void IDraggable.DragEnded(Press press) { }

    // Rounds to hundredths, which keeps the map file readable.
    static Vector2 Round(Vector2 place) => new(MathF.Round(place.X, 2), MathF.Round(place.Y, 2));

    protected override void Step()
    {
        if (Input.RightButton is { Phase: PointerPhase.Pressed } pointer && Interface.Hit(pointer.Position) == Owner)
            Link(PlaceOf(pointer.Position));
        if (Input.WasPressed(Keys.Delete))
            Delete();
    }

    // Links the selected waypoint with the one there, or with a new one.
    void Link(Vector2 place)
    {
        var from = Selected as Waypoint;
        var to = WaypointAt(place);
        if (to == null)
        {
            to = MapEditor.instance!.AddWaypoint(new(Round(place), 0));
            if (to == null)
            {
                answer.Say("No waypoint can lie there");
                return;
            }
            if (from != null)
                Continue(from, to);
        }
        if (from != to)
            from?.newWaypoint = to;
        Selected = to;
    }

    // A lane's points follow each other in the order of the file.
    static void Continue(Waypoint lane, Waypoint next)
    {
        next.title = lane.title;
        next.Owner.SiblingIndex = lane.Owner.SiblingIndex + 1;
    }

    public void Delete()
    {
        (Selected as Waypoint)?.Unlink();
        Selected?.Owner.DestroyNow();
    }

    // A second one beside it, with a number of its own.
    public void Copy()
    {
        if (Selected is not MapObject original)
            return;
        var copy = original.Owner.Clone();
        copy.LocalPosition += new Vector3(1, -1, 0);
        Selected = copy.Find<MapObject>()!;
        Selected.Id = 0;
        Map.Add(copy);
    }

    // Waypoints are small and come first; of several objects the one in front.
    MapPiece? PieceAt(Vector2 place) =>
        WaypointAt(place)
        ?? Map.Children.Where(piece => piece.Find<MapObjectLook>()?.Bounds.Contains(place) == true)
            .MinBy(piece => piece.Y)
            ?.Find<MapPiece>();

    Waypoint? WaypointAt(Vector2 place)
    {
        float reach = Reach * Interface.Scale / camera.PixelsPerUnit;
        return Map
            .Children.Where(piece => piece.Find<Waypoint>() != null && Vector2.Distance(piece.Position.AsVector2(), place) < reach)
            .MinBy(piece => Vector2.Distance(piece.Position.AsVector2(), place))
            ?.Find<Waypoint>();
    }
}
