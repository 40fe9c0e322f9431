// The town's layout, read from its map file. Positions are in game units, with (0, 0) at the foot of the altar.
sealed class TownMap
{
    const string File = "art/town/town.json";

    readonly Json map = Resources.ReadJson(File);

    // The visible area of the town.
    public Box Bounds
    {
        get
        {
            var low = Point(map["bounds"]);
            return new(low, Point(map["bounds"], 2) - low);
        }
    }

    public Vector2 CameraPlace => new(map["camera"]["x"].Number, map["camera"]["y"].Number);

    // Wide enough for the roofs and their signs to stay below the HUD.
    public float CameraWidth => map["camera"]["width"].Number;

    public IEnumerable<TownLayer> Layers =>
        map["layers"].Items.Select(l => new TownLayer(l["picture"].Text!, l["parallax"].Number, l["y"].Number));

    public IEnumerable<TownPiece> Flat => Pieces(map["flat"]);
    public IEnumerable<TownPiece> Upright => Pieces(map["upright"]);
    public IEnumerable<TownPiece> Front => Pieces(map["front"]);

    public IEnumerable<TownPiece> Moving(string kind) => Pieces(map["moving"][kind]);

    // Position in x and y, scale in z.
    public IEnumerable<Vector3> Windmills => map["moving"]["windmills"].Items.Select(w => new Vector3(Point(w), w[2].Number));

    public Vector2 PunchingBag => Point(map["moving"]["punchingBag"]);

    // Height and period of the boats' rocking.
    public float BoatHeight => map["moving"]["boats"]["height"].Number;
    public float BoatSeconds => map["moving"]["boats"]["seconds"].Number;

    public bool IsBoat(string piece) => map["moving"]["boats"]["names"].Items.Any(n => n.Text == piece);

    public IEnumerable<Json> Buildings => map["buildings"].Items;

    public IEnumerable<Json> MeetingPoints => map["meetingPoints"].Items;

    // The area in which legends can walk.
    public NavigationMesh Ground => new(Outline(map["walkable"]), map["blocked"].Items.Select(Outline));

    static Vector2[] Outline(Json corners) => [.. corners.Items.Select(corner => Point(corner))];

    // Reads two consecutive numbers of a list as a point.
    public static Vector2 Point(Json list, int first = 0) => new(list[first].Number, list[first + 1].Number);

    // Falls back to the battlefield's picture of that name (plants, stones, ripples).
    public static Picture PictureOf(string piece)
    {
        string own = $"art/town/pieces/{piece}.svg";
        return Pictures.Get(Resources.Exists(own) ? own : $"art/world/pieces/{piece}.svg");
    }

    static IEnumerable<TownPiece> Pieces(Json list) =>
        list.Items.Select(p => new TownPiece(p[0].Text!, new(p[1].Number, p[2].Number), p[3].Exists ? p[3].Number : 1, p[4].Number));
}
