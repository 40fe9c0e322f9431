// The map editor over the game's real ground.
static class MapEditorScene
{
    /// <summary>
    /// Both sizes serve twice: they lay out the header and the side panel, and they tell MapCamera
    /// how much of the screen is covered.
    /// </summary>
    const float HeaderHeight = 78,
        SideWidth = 308;

    /// <summary>
    /// The parts share one camera, answer, hand and set of lines, made here and passed in. MapLines
    /// finds the boundaries by tag and the editor through its static instance, so both have to be
    /// in the scene when it first runs.
    /// </summary>
    public static IEnumerable<SceneObject> Create(MapFile file)
    {
        var ground = new BattlefieldMap().Area;
        var camera = new Camera { Background = Palette.Night };
        var answer = new MapAnswer();
        var hand = new MapHand { camera = camera, answer = answer };
        yield return new SceneObject("Camera") { camera };
        yield return BattlefieldScenery.Create(hasFoundations: false);
        // Holds the forests, which the editor does not load itself. Saving and generating
        // waypoints both look this object up by its tag and give up without it.
        yield return Boundaries.Create(MapFile.Parse(file.Xml));
        // AddWaypoint compares distances from the middle, hence half the size: a ground of 52 by
        // 48 gives a reach of 26 by 24.
        yield return new SceneObject(MapEditor.Name)
        {
            new MapEditor { waypointXML = file.Xml, reach = ground.Size / 2 },
        };
        var lines = new DebugLines();
        yield return new SceneObject("Lines")
        {
            lines,
            new MapLines
            {
                camera = camera,
                hand = hand,
                lines = lines,
            },
        };
        yield return new SceneObject("Interface")
        {
            new Canvas(),
            new SceneObject("View", Place.Fill())
            {
                new MapCamera
                {
                    camera = camera,
                    map = ground,
                    covered = new(SideWidth, HeaderHeight),
                },
                new SceneObject("Map", Place.Fill()) { new TouchArea(), hand },
            },
            Header(file, answer),
            new SceneObject("Side", Place.TopRight(Space.Medium, HeaderHeight + Space.Medium, SideWidth - 2 * Space.Medium, 0))
            {
                new Column { Fit = Fit.Height, Spacing = Space.Medium },
                KeyHelp.Create(
                    ("Drag", "Moves a thing or the map"),
                    ("Wheel", "Zooms"),
                    ("Right click", "Adds or links waypoints"),
                    ("Delete", "Removes what is chosen")
                ),
                PiecePanel.Create(hand),
            },
            MapAnswer.Create(answer),
        };
    }

    /// <summary>
    /// The buttons look up the editor's instance at each click. Save asks IsWhole before anything
    /// is written, so a map that was read in part never replaces its file from here.
    /// </summary>
    static SceneObject Header(MapFile file, MapAnswer answer)
    {
        var name = Texts.Written(Place.Fill(24, 0, 640, 0), size: 22);
        name.Label.Text = file.Path;
        void Save() =>
            answer.Say(
                !MapEditor.instance!.IsWhole ? "Not saved: the file has a fault that the log tells, and the rest of it would be lost"
                : MapEditor.instance.Save(file.Path) ? "Saved"
                : "Not saved: the log tells why"
            );
        // NAV POINTS unlinks all waypoints and replaces those without a title, so CONNECT has to
        // come after it.
        return new("Header", Place.TopStrip(HeaderHeight))
        {
            new Image { Color = Palette.Header },
            name,
            Stacks.Row(
                "Commands",
                Place.Right(20, 0, 600, 56),
                Space.Small,
                Buttons.Second("NAV POINTS", Place.Center(200, 56), () => MapEditor.instance!.GenerateNavPoints()),
                Buttons.Second("CONNECT", Place.Center(200, 56), () => MapEditor.instance!.GenerateWaypoints()),
                Buttons.Main("SAVE", Place.Center(180, 56), Save)
            ),
        };
    }
}
