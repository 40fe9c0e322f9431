// The battlefield's layout, read from its map file. Positions are in game units, with (0, 0) at the centre.
sealed class BattlefieldMap
{
    static readonly Lazy<Json> file = new(() => Resources.ReadJson("art/world/map.json"));

    readonly Json map = file.Value;

    public Box Area => new(-map["size"][0].Number / 2, -map["size"][1].Number / 2, map["size"][0].Number, map["size"][1].Number);

    public IEnumerable<GroundPiece> Flat => Pieces(map["flat"]);

    // Trees, rocks and ruins; larger y is further back.
    public IEnumerable<GroundPiece> Upright => Pieces(map["upright"]);

    // The bends of the river's middle line, from top to bottom.
    public IEnumerable<Vector2> River => map["river"].Items.Select(Place);

    public Vector2 Pond => Place(map["pond"]);

    public Vector2 DragonPit => Place(map["dragonPit"]);

    // The positions of towers, cores and barracks that match the ground art.
    public IEnumerable<(string Name, Vector2 Place)> Buildings =>
        map["buildings"].Items.Select(b => (b[0].Text!, new Vector2(b[1].Number, b[2].Number)));

    // Where towers stand in a match.
    public static IEnumerable<Vector2> Towers =>
        MapFile.OfGame.Descendants("Object").Where(thing => MapFile.Text(thing, "name") == "Tower").Select(MapFile.PlaceOf);

    public static Picture PictureOf(string piece) => Pictures.Get($"art/world/pieces/{piece}.svg");

    // For pieces that have a version in each side's colours.
    public static Picture PictureOf(string piece, bool isOwn) => PictureOf($"{piece}-{(isOwn ? "own" : "enemy")}");

    static Vector2 Place(Json point) => new(point[0].Number, point[1].Number);

    static IEnumerable<GroundPiece> Pieces(Json list) =>
        list.Items.Select(p => new GroundPiece(
            PictureOf(p[0].Text!),
            new(p[1].Number, p[2].Number),
            p[3].Exists ? p[3].Number : 1,
            p[4].Number == 1
        ));
}
