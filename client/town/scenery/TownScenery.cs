// Builds the town from back to front: sky, sea, hills, the street with its objects, foreground leaves.
static class TownScenery
{
    /// <summary>
    /// The backgrounds lie 10 apart, and their moving parts take the layer one above, such as -49
    /// for clouds in the sky. Upright pieces use 0, between Street and Front.
    /// </summary>
    const int Sky = -50,
        Far = -40,
        Hills = -30,
        Street = -20,
        Front = 20,
        IntroClouds = 30;

    // Petals drift in front of everything in the street.
    static readonly ParticleSettings petals = new()
    {
        Pictures = [TownMap.PictureOf("petal")],
        UnitsPerUnit = 100,
        Loops = true,
        Rate = 1.2f,
        Life = new(5, 7),
        Area = new(1.1f, 0.5f),
        Direction = -40,
        Spread = 50,
        Speed = new(0.4f, 0.7f),
        Size = new(0.7f, 1.1f),
        Angle = new(0, 360),
        Spin = new(40, 120),
        SpinsBothWays = true,
        ColorOverLife = new()
        {
            { 0, Color.Clear },
            { 0.1f, Color.White },
            { 0.8f, Color.White },
            { 1, Color.Clear },
        },
    };

    /// <summary>
    /// Runs lazily: an object is built only as the caller asks for it, and going through the result
    /// twice would build the town twice.
    /// </summary>
    public static IEnumerable<SceneObject> Create(TownMap map)
    {
        // The picture's name selects the contents. A name other than the four listed gets the
        // front pieces, and the ground takes neither parallax nor y from its entry.
        foreach (var layer in map.Layers)
            yield return layer.Picture switch
            {
                "sky" => Backdrop(layer, Sky, map.Moving("sky").Select(cloud => DriftingCloud(map, cloud))),
                "far" => Backdrop(layer, Far, []),
                "hills" => Backdrop(layer, Hills, map.Windmills.Select(Windmill)),
                "ground" => Ground(map),
                _ => Layer(layer, map.Front.Select(piece => Piece(piece, Front))),
            };
        foreach (var piece in map.Upright)
            yield return Upright(map, piece);
    }

    static SceneObject Layer(TownLayer layer, IEnumerable<SceneObject> things)
    {
        var made = new SceneObject(layer.Picture) { new TownParallax { parallaxFactor = layer.Parallax } }.At(0, layer.Y);
        foreach (var thing in things)
            made.Add(thing);
        return made;
    }

    // A background picture with the objects that move on it.
    static SceneObject Backdrop(TownLayer layer, int depth, IEnumerable<SceneObject> moving)
    {
        var made = Layer(layer, moving);
        // Raises the moving parts above their backdrop and must run before Land is added, which
        // would otherwise be raised too. It also replaces the layer that Piece gave to the clouds.
        foreach (var drawable in made.FindAllBelow<Drawable>())
            drawable.Layer = depth + 1;
        made.Add(Land([new(Pictures.Get($"art/town/{layer.Picture}.svg"), Vector2.Zero)], depth));
        return made;
    }

    static SceneObject Ground(TownMap map)
    {
        // Flat pieces are drawn as part of one Ground with the street, not as objects of their
        // own. The street picture has to come first, as Land takes the bounds from it.
        GroundPiece[] pieces =
        [
            new(Pictures.Get("art/town/ground.svg"), Vector2.Zero),
            .. map.Flat.Select(p => new GroundPiece(TownMap.PictureOf(p.Name), p.Place, p.Scale)),
        ];
        var ground = new SceneObject("ground") { Land(pieces, Street) };
        foreach (var ripple in map.Moving("water"))
        {
            var wave = Piece(ripple, Street + 1);
            wave.Add(new Ripple(wave.Find<Sprite>()!));
            ground.Add(wave);
        }
        return ground;
    }

    // The first piece determines the bounds.
    static Ground Land(GroundPiece[] pieces, int depth)
    {
        // A picture has 100 units to one unit of the world: a box 1920 wide becomes 19.2.
        var box = pieces[0].Picture.Box;
        return new(pieces, new(box.Min / 100, box.Size / 100)) { Layer = depth };
    }

    static SceneObject DriftingCloud(TownMap map, TownPiece cloud) => Piece(cloud, Sky, new DriftingCloud(cloud.Movement, map.Bounds));

    static SceneObject Windmill(Vector3 mill) =>
        new SceneObject("windmill")
        {
            new Sprite(TownMap.PictureOf("windmill")),
            new SceneObject("sails")
            {
                new Sprite(TownMap.PictureOf("windmill-sails")) { Order = 1 },
                new Turning(20),
            }.At(0, 1.16f),
        }.At(mill.X, mill.Y, mill.Z);

    static SceneObject Upright(TownMap map, TownPiece piece)
    {
        var made = Piece(piece, 0, new TownLayering());
        // The prefix covers "tree-blossom" as well, so that one both sways and sheds petals.
        if (piece.Name.StartsWith("tree"))
            made.Add(new Swaying());
        if (piece.Name == "tree-blossom")
            made.Add(new SceneObject("petals") { new Particles(petals) { Layer = 1 } }.At(0, 2.6f));
        if (map.IsBoat(piece.Name))
            made.Add(new Rocking(map.BoatHeight, map.BoatSeconds));
        if (piece.Name == "news-board")
        {
            var board = TownBuilding.Body(TownMap.PictureOf(piece.Name));
            made.Add(TapArea.Create("News board", board, made, () => LatestNewsMenu.instance?.ShowMenu()));
        }
        // The map gives the bag's place in the town, but a child needs it relative to the frame: a
        // bag at (4.2, 2.5) in a frame at (4, 1) goes to (0.2, 1.5).
        if (piece.Name == "punching-bag-frame")
            made.Add(PunchingBag(map.PunchingBag - piece.Place));
        return made;
    }

    static SceneObject PunchingBag(Vector2 place) =>
        new SceneObject("punching-bag") { new Sprite(TownMap.PictureOf("punching-bag")), new DojoPunchingBag() }
            .At(place.X, place.Y)
            .InFront();

    // The clouds that cover the town until the player enters, and then move off to the sides.
    public static SceneObject Clouds(TownMap map)
    {
        var leave = new AnimatorState("Leave", 2);
        var clouds = new SceneObject("Clouds") { new Animator { States = { leave } } };
        // The whole group is removed when the 2 seconds are over, not cloud by cloud.
        leave.Add(leave.Seconds, () => clouds.Destroy());
        foreach (var cloud in map.Moving("intro"))
        {
            var made = Piece(cloud, IntroClouds);
            // The animation addresses each cloud by its name, so names must differ. The count is
            // read before the cloud is added and grows with each one.
            made.Name = $"Cloud {clouds.Children.Count}";
            clouds.Add(made);
            leave.Add(made.Name, Aspect.X, 0, cloud.Movement, Ease.In);
            leave.Add(made.Name, Aspect.Alpha, 1, 0, Ease.Linear, 1.4f);
        }
        return clouds;
    }

    static SceneObject Piece(TownPiece piece, int layer, params Component[] more)
    {
        var made = new SceneObject(piece.Name) { new Sprite(TownMap.PictureOf(piece.Name)) { Layer = layer } };
        foreach (var component in more)
            made.Add(component);
        // `more` is added before the position is set, so components that read it in Created, such
        // as Ripple and Rocking, are added by the callers after this returns.
        return made.At(piece.Place.X, piece.Place.Y, piece.Scale);
    }
}
