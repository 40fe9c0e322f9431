// Decorations that move on the battlefield, such as petals, waves and the shadows of clouds. Players can switch them off.
static class Ornaments
{
    // Above the ground and below everything on it.
    const int Layer = -48;

    /// <summary>
    /// Also the divisor in CloudShadow, so another number still spreads the clouds over the whole
    /// width.
    /// </summary>
    const int Clouds = 5;

    // Game units per second.
    const float Wind = 0.35f;

    static readonly Color cloudShadow = "#1D2A4A90";

    public static SceneObject Create()
    {
        // One map supplies trees, river and area, and everything built from it goes under "All".
        // OptionalWorldEffects receives that single parent and stands outside it, on the enclosing
        // object.
        var map = new BattlefieldMap();
        var all = new SceneObject("All");
        foreach (var tree in map.Upright.Where(piece => piece.Picture == BattlefieldMap.PictureOf("tree-blossom")))
            all.Add(Petals(tree));
        var water = new Water(map);
        foreach (var bend in map.River.Where(water.IsWet))
            all.Add(Wave(bend));
        // The fish sit 0.2 to the left of a bend and 0.5 above it. The shifted point is tested for
        // water again, since it may be dry although the bend itself is wet.
        var besideWave = new Vector2(-0.2f, 0.5f);
        foreach (var place in map.River.Select(bend => bend + besideWave).Where(water.IsWet))
            all.Add(Fish(place));
        for (int i = 0; i < Clouds; i++)
            all.Add(CloudShadow(map.Area, i));
        return new("Ornaments")
        {
            new OptionalWorldEffects { effectsParent = all },
            all,
        };
    }

    static SceneObject Petals(GroundPiece tree)
    {
        var petals = EffectArt.Create("Petals", "petals");
        // The petals start at the crown: for a tree of scale 1.5 that is 3.6 above its foot. Their
        // z still comes from the foot and not from the raised y, so they are sorted by where the
        // tree stands.
        petals.LocalPosition = new(tree.Place.X, tree.Place.Y + 2.4f * tree.Scale, tree.Place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
        return petals;
    }

    // The river glitters, and a wave runs with it.
    static SceneObject Wave(Vector2 place)
    {
        var glints = EffectArt.Create("Glints", "glints");
        // The component hangs on the glints and not on the wave, so it concerns the glitter alone.
        glints.Add(new RemoveIfGraphicsSetting());
        foreach (var cloud in glints.FindAllBelow<Particles>())
            cloud.Layer = Layer;
        // A faint ripple stays in place while "Crest" runs over it from 0.5 to -0.9 in 3.2
        // seconds. The crest fades in during the first second and is gone again at second 3, so
        // its jump back to the start of the loop is not seen. The tracks find it by name, so the
        // child must keep the name "Crest".
        return new SceneObject("Wave")
        {
            new Sprite(BattlefieldMap.PictureOf("ripple-b")) { Layer = Layer, Color = Color.White.Fade(0.5f) },
            new Animator
            {
                Start = "water_edge_in",
                States =
                {
                    new("water_edge_in", 3.2f, loops: true)
                    {
                        { "Crest", Aspect.Y, 0.5f, -0.9f },
                        { "Crest", Aspect.Alpha, 0, 1, Ease.Smooth, 0, 1 },
                        { "Crest", Aspect.Alpha, 1, 0, Ease.Smooth, 1.6f, 3 },
                    },
                },
            },
            new AnimatorRandomate(),
            new DisableAnimationsOffScreen(),
            new SceneObject("Crest") { new Sprite(BattlefieldMap.PictureOf("ripple-a")) { Layer = Layer } },
            glints,
        }.At(place.X, place.Y);
    }

    // Something snaps at the surface now and then, and a ring spreads on the water.
    static SceneObject Fish(Vector2 place)
    {
        var ring = EffectArt.Sprite("ripple");
        // Invisible until the first snap; each snap ends at opacity 0 again, so nothing shows in
        // the pauses.
        ring.Color = Color.White.Fade(0);
        ring.Layer = Layer;
        var circle = new SceneObject("Circle") { ring };
        circle.LocalScale = new(1, Game.ELLIPSE_RATIO, 1);
        return new SceneObject("Fish")
        {
            new Animator
            {
                // No start state is named here, unlike in Wave; AnimationTimeOffset gets the name
                // "snap" instead, and the two names must agree.
                States =
                {
                    new("snap", 1.4f) { { "Circle", Aspect.Scale, 0.2f, 0.9f, Ease.Out }, { "Circle", Aspect.Alpha, 0.9f, 0 } },
                },
            },
            new AnimationTimeOffset
            {
                animation = "snap",
                constantPeriodToWaitFor = 2,
                randomPeriodToWaitFor = 12,
            },
            circle,
        }.At(place.X, place.Y);
    }

    // Spread evenly over the land, and of different sizes.
    static SceneObject CloudShadow(Box land, int index)
    {
        var shadow = EffectArt.Sprite("cloud-shadow");
        shadow.Color = cloudShadow;
        // One layer above waves and fish, so that the shadow darkens them too.
        shadow.Layer = Layer + 1;
        // The middle of the cloud's own strip of land: 0.1, 0.3, 0.5, 0.7 and 0.9 of the width for
        // five clouds.
        float share = (index + 0.5f) / Clouds;
        // The remainder scatters the heights without randomness: indices 0 to 4 give about 0.10,
        // 0.40, 0.69, 0.19 and 0.48 of the land, and no index leaves the range from 0.1 to 0.9.
        // Speeds repeat after three clouds, as 0.35, 0.42 and 0.49, so that neighbours drift
        // apart.
        return new SceneObject("Cloud")
        {
            shadow,
            new RandomizeStartingSize { maxPercentDifference = 0.3f },
            new DriftingCloud(Wind * (1 + index % 3 * 0.2f), land),
            new RemoveIfGraphicsSetting(),
        }.At(float.Lerp(land.Left, land.Right, share), float.Lerp(land.Top, land.Bottom, index * 0.37f % 1 * 0.8f + 0.1f), 4);
    }
}
