/// The land on which a match is fought, without its units.
static class BattlefieldScenery
{
    const int GroundLayer = -50;

    public static SceneObject Create()
    {
        var map = new BattlefieldMap();
        var field = new SceneObject("Battlefield")
        {
            new Ground([Land, .. map.Flat, .. Foundations(map)], map.Area) { Layer = GroundLayer, CopyDensity = 20 },
        };
        foreach (var (name, place) in map.Buildings.Where(b => b.Name.StartsWith("core")))
        {
            var square = new SceneObject("Square") { new Sprite { Layer = GroundLayer + 1 }, new CoreSquare(side: name == "core-own" ? 0 : 1) };
            square.LocalPosition = new(place, 0);
            field.Add(square);
        }
        foreach (var piece in map.Upright)
        {
            var thing = new SceneObject("Scenery") { new Sprite(piece.Picture) { IsMirrored = piece.IsMirrored }, new SeeThrough() };
            thing.LocalPosition = new(piece.Place, piece.Place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
            thing.LocalScale = new(piece.Scale, piece.Scale, 1);
            field.Add(thing);
        }
        return field;
    }

    /// The whole of it as a picture, for the minimap.
    public static Picture Map()
    {
        var map = new BattlefieldMap();
        return new Landscape([Land, .. map.Flat, .. map.Upright.OrderByDescending(p => p.Place.Y)], map.Area).AsPicture();
    }

    static GroundPiece Land => new(Pictures.Get("art/world/ground.svg"), Vector2.Zero);

    /// They stay when their tower has fallen.
    static IEnumerable<GroundPiece> Foundations(BattlefieldMap map) =>
        map.Buildings.Where(b => b.Name.StartsWith("tower")).Select(b => new GroundPiece(BattlefieldMap.PictureOf("foundation"), b.Place));
}
