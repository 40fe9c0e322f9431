// Builds the battlefield's ground and scenery, without units.
static class BattlefieldScenery
{
    const int GroundLayer = -50;

    // Game units. Anything lower hides no more than a unit's feet and needs no `SeeThrough`.
    const float LowestCover = 0.7f;

    // Game units of land and sea beside the battlefield. They are seen when a player shops in the right base.
    const float Beyond = 5;

    static readonly string[] ofBothSides = ["plaza", "flag", "core-base", "core-gem", "barracks", "tower-front", "tower-back"];

    // Where towers can be moved, their foundations are no part of the ground: see `Foundation`.
    public static SceneObject Create(bool hasFoundations = true)
    {
        var map = new BattlefieldMap();
        var foundations = hasFoundations ? BattlefieldMap.Towers.Select(place => new GroundPiece(FoundationPicture, place)) : [];
        var seen = new Box(map.Area.Min - new Vector2(Beyond, 0), map.Area.Size + new Vector2(2 * Beyond, 0));
        var ground = new Ground([Land, .. map.Flat, .. foundations], seen) { Layer = GroundLayer, CopyDensity = 20 };
        var field = new SceneObject("Battlefield")
        {
            ground,
            new EnvironmentQuality { background = ground },
            new Wading(),
        };
        foreach (var (name, place) in map.Buildings)
        {
            int side = name.EndsWith("-own") ? 0 : 1;
            if (name.StartsWith("core"))
                field.Add(Fixture(place, new Sprite { Layer = GroundLayer + 1 }, new SideColors("plaza", side)));
            else if (name.StartsWith("flag"))
                field.Add(Fixture(place, new Sprite(), new SideColors("flag", side), new SeeThrough()));
        }
        foreach (var piece in map.Upright)
            field.Add(Standing(piece));
        return field;
    }

    static SceneObject Standing(GroundPiece piece)
    {
        var sprite = new Sprite(piece.Picture) { IsMirrored = piece.IsMirrored };
        var thing = Fixture(piece.Place, sprite);
        thing.LocalScale = new(piece.Scale, piece.Scale, 1);
        if (piece.Picture.Box.Top / sprite.UnitsPerUnit * piece.Scale > LowestCover)
            thing.Add(new SeeThrough());
        return thing;
    }

    static SceneObject Fixture(Vector2 place, params Component[] parts)
    {
        var thing = new SceneObject("Scenery") { new MapFixture() };
        thing.LocalPosition = new(place, 0);
        foreach (var part in parts)
            thing.Add(part);
        return thing;
    }

    public static IEnumerable<Picture> BuildingPictures() => ofBothSides.SelectMany(_ => new[] { true, false }, BattlefieldMap.PictureOf);

    // The pictures of all standing objects, for pre-rendering so that none is missing when the camera reaches it.
    public static IEnumerable<Picture> StandingPictures(BattlefieldMap map) =>
        map.Upright.Select(piece => piece.Picture).Concat(BuildingPictures()).Append(BattlefieldMap.PictureOf("tower-ruin")).Distinct();

    // For the minimap: only land, lanes and water, so that its icons stand out.
    public static Picture Map()
    {
        var map = new BattlefieldMap();
        return new Landscape([Land], map.Area).AsPicture();
    }

    static GroundPiece Land => new(Pictures.Get("art/world/ground.svg"), Vector2.Zero);

    // In a match it is a part of the ground, so it remains when the tower is destroyed.
    public static SceneObject Foundation() => new("Foundation") { new Sprite(FoundationPicture) { Layer = GroundLayer + 1 } };

    static Picture FoundationPicture => BattlefieldMap.PictureOf("foundation");
}
