/// Puts the town together from back to front: sky, sea, hills, the street with all that stands on it, leaves in front.
static class TownScenery
{
    const int Sky = -50,
        Far = -40,
        Hills = -30,
        Street = -20,
        Front = 20,
        IntroClouds = 30;

    public static IEnumerable<SceneObject> Create(TownMap map)
    {
        foreach (var layer in map.Layers)
            yield return layer.Picture switch
            {
                "sky" => Layer(map, layer, Sky, map.Moving("sky").Select(c => Cloud(map, c))),
                "far" => Layer(map, layer, Far, []),
                "hills" => Layer(map, layer, Hills, map.Windmills.Select(Windmill)),
                "ground" => Ground(map),
                _ => LeavesInFront(map, layer),
            };
        foreach (var piece in map.Upright)
            yield return Upright(map, piece);
        foreach (var building in map.Buildings)
            yield return TownBuilding.Create(building);
        if (Environment.GetEnvironmentVariable("X") == null) yield return Intro(map);
    }

    static SceneObject Layer(TownMap map, TownLayer layer, int depth, IEnumerable<SceneObject> moving)
    {
        var picture = Pictures.Get($"art/town/{layer.Picture}.svg");
        var whole = new Box(picture.Box.Min / 100, picture.Box.Size / 100);
        var made = new SceneObject(layer.Picture)
        {
            new Ground([new(picture, Vector2.Zero)], whole) { Layer = depth },
            new Parallax(map.CameraPlace, layer.Parallax, layer.Y),
        };
        foreach (var one in moving)
        {
            foreach (var drawable in one.FindAllBelow<Drawable>())
                drawable.Layer = depth + 1;
            made.Add(one);
        }
        return made;
    }

    static SceneObject Ground(TownMap map)
    {
        var picture = Pictures.Get("art/town/ground.svg");
        var pieces = new List<GroundPiece> { new(picture, Vector2.Zero) };
        pieces.AddRange(map.Flat.Select(p => new GroundPiece(TownMap.PictureOf(p.Name), p.Place, p.Scale)));
        var ground = new SceneObject("ground")
        {
            new Ground(pieces, new Box(picture.Box.Min / 100, picture.Box.Size / 100)) { Layer = Street },
        };
        foreach (var ripple in map.Moving("water"))
            ground.Add(Piece(ripple, Street + 1, new Ripple()));
        return ground;
    }

    static SceneObject LeavesInFront(TownMap map, TownLayer layer)
    {
        var front = new SceneObject(layer.Picture) { new Parallax(map.CameraPlace, layer.Parallax, layer.Y) };
        foreach (var piece in map.Front)
            front.Add(Piece(piece, Front));
        return front;
    }

    static SceneObject Cloud(TownMap map, TownPiece cloud) => Piece(cloud, Sky, new DriftingCloud(cloud.Way, map.Bounds));

    static SceneObject Windmill(Vector3 mill) =>
        new SceneObject("windmill")
        {
            new Sprite(TownMap.PictureOf("windmill")),
            new SceneObject("sails") { new Sprite(TownMap.PictureOf("windmill-sails")) { Order = 1 }, new Turning(20) }.At(0, 1.16f),
        }.At(mill.X, mill.Y, scale: mill.Z);

    static SceneObject Upright(TownMap map, TownPiece piece)
    {
        var made = Piece(piece, 0);
        made.StandAt(piece.Place);
        if (map.IsBoat(piece.Name))
            made.Add(new Rocking());
        if (piece.Name == "punching-bag-frame")
            made.Add(
                new SceneObject("punching-bag") { new Sprite(TownMap.PictureOf("punching-bag")) { Order = 1 }, new Swinging(10, 2.4f) }.At(
                    map.PunchingBag.X - piece.Place.X,
                    map.PunchingBag.Y - piece.Place.Y
                )
            );
        return made;
    }

    static SceneObject Intro(TownMap map)
    {
        var clouds = new SceneObject("IntroClouds");
        foreach (var cloud in map.Moving("intro"))
            clouds.Add(Piece(cloud, IntroClouds, new IntroCloud(cloud.Way)));
        return clouds;
    }

    static SceneObject Piece(TownPiece piece, int layer, params Component[] more)
    {
        var made = new SceneObject(piece.Name) { new Sprite(TownMap.PictureOf(piece.Name)) { Layer = layer } };
        foreach (var component in more)
            made.Add(component);
        return made.At(piece.Place.X, piece.Place.Y, piece.Scale);
    }
}
