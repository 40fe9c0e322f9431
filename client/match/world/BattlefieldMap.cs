// What lies and stands on the battlefield, as its map file tells. Places are game units, (0, 0) in the middle.
sealed class BattlefieldMap
{
    const string File = "art/world/map.json";

    readonly Json map = Resources.ReadJson(File);

    public Box Area => new(-map["size"][0].Number / 2, -map["size"][1].Number / 2, map["size"][0].Number, map["size"][1].Number);

    public IEnumerable<GroundPiece> Flat => Pieces(map["flat"]);

    // Trees, rocks and ruins; larger y is further back.
    public IEnumerable<GroundPiece> Upright => Pieces(map["upright"]);

    // Places of towers, cores and barracks that suit this ground.
    public IEnumerable<(string Name, Vector2 Place)> Buildings =>
        map["buildings"].Items.Select(b => (b[0].Text!, new Vector2(b[1].Number, b[2].Number)));

    public static Picture PictureOf(string piece) => Pictures.Get($"art/world/pieces/{piece}.svg");

    // Of what is drawn in the colours of both sides.
    public static Picture PictureOf(string piece, bool isOwn) => PictureOf($"{piece}-{(isOwn ? "own" : "enemy")}");

    static IEnumerable<GroundPiece> Pieces(Json list) =>
        list.Items.Select(p => new GroundPiece(
            PictureOf(p[0].Text!),
            new(p[1].Number, p[2].Number),
            p[3].Exists ? p[3].Number : 1,
            p[4].Number == 1
        ));
}
