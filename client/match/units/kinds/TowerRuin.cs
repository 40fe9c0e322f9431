// A tower's collapse, and the rubble that remains.
sealed class TowerRuin : Component
{
    /// <summary>
    /// The last of the three bursts comes at 0.5 seconds, so all of them start before the 0.7
    /// seconds of the fall are over.
    /// </summary>
    const float FallTime = 0.7f,
        BetweenBursts = 0.25f,
        BetweenStones = 0.13f;

    // The fraction of its height to which the tower is squashed before the rubble appears.
    const float CollapsedHeight = 0.3f;

    // How far it sways, in game units.
    const float Sway = 0.05f;

    const float StoneSize = 0.6f;

    static readonly Vector2[] stonePlaces = [new(-1.4f, -0.4f), new(-0.5f, -0.9f), new(0.7f, -0.85f), new(1.5f, -0.3f)];

    public required SceneObject tower;
    public required SceneObject rubble;

    /// <summary>
    /// Progress of the fall, from 0 to 1. The last step may carry it slightly past 1, as nothing
    /// clamps it.
    /// </summary>
    float fallen;

    /// <summary>
    /// Builds both stages at once under one parent. The rubble stays inactive until `Crumble` swaps
    /// it for the falling tower.
    /// </summary>
    public static void Place(Vector3 place, Picture? tower, Picture remains)
    {
        var falling = new SceneObject("tower")
        {
            new Sprite { Picture = tower },
            RuinSmoke.OfFall(),
        };
        var rubble = FreshRubble(remains);
        rubble.Active = false;
        var ruin = new SceneObject("Tower Ruin")
        {
            falling,
            rubble,
            new TowerRuin { tower = falling, rubble = rubble },
        };
        ruin.LocalPosition = place;
        ruin.Spawn();
    }

    // What is left of a tower that fell before the player came.
    public static SceneObject Old(string remains)
    {
        var ruin = Rubble(BattlefieldMap.PictureOf(remains));
        ruin.Add(new MapFixture());
        return ruin;
    }

    // It smokes, and its stones have yet to hit the ground.
    static SceneObject FreshRubble(Picture remains)
    {
        var rubble = Rubble(remains);
        var thuds = SoundClips.VariantsOf("hit-stone");
        // The stones land one after another, at 0.13, 0.26, 0.39 and 0.52 seconds. The remainder
        // reuses clips when there are fewer variants than stones, and needs at least one variant.
        foreach (var (number, stone) in rubble.Children.Index())
            stone.Add(new SoundEffectClip(thuds[number % thuds.Count], (number + 1) * BetweenStones) { volume = 0.5f });
        rubble.Add(RuinSmoke.OfRubble());
        return rubble;
    }

    // The stump, with loose stones in front of it.
    static SceneObject Rubble(Picture remains)
    {
        var scatter = new BrokenBaseDebris
        {
            debris = [.. stonePlaces.Select(_ => EffectArt.Sprite("debris-1"))],
            debrisTypes = [EffectArt.PictureOf("debris-1"), EffectArt.PictureOf("debris-2"), EffectArt.PictureOf("debris-3")],
        };
        var rubble = new SceneObject("rubble") { new Sprite(remains), new SeeThrough(), scatter };
        // The stones carry the same sprite objects that `scatter` holds, one for each place, so
        // both lists have equal length.
        foreach (var (place, sprite) in stonePlaces.Zip(scatter.debris))
        {
            var stone = new SceneObject("stone") { sprite };
            // The depth follows from Y, which layers the stones among themselves.
            stone.LocalPosition = new(place, place.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
            stone.LocalScale = new(StoneSize);
            rubble.Add(stone);
        }
        return rubble;
    }

    protected override void FirstStep()
    {
        Burst();
        After(BetweenBursts, Burst);
        After(2 * BetweenBursts, Burst);
    }

    void Burst()
    {
        var burst = EffectArt.Create("Burst", "tower-fall");
        // Spawned on its own and not under the ruin, hence the world position.
        burst.LocalPosition = Owner.Position - new Vector3(0, 0, 0.1f);
        burst.Spawn().Destroy(EffectArt.LifeOf("tower-fall"));
    }

    protected override void Step()
    {
        fallen += Time.Step / FallTime;
        // Squaring makes the fall accelerate. Halfway through, the share is 0.25, so the tower is
        // still 0.825 of its height and 1.025 of its width; at the end it is 0.3 and 1.1.
        float share = fallen * fallen;
        tower.LocalScale = new(1 + 0.1f * share, float.Lerp(1, CollapsedHeight, share), 1);
        tower.LocalPosition = new(Dice.Between(-Sway, Sway), 0, 0);
        if (fallen >= 1)
            Crumble();
    }

    void Crumble()
    {
        SoundManager.PlayRandomSound("towerCrumble", Owner.Position);
        tower.Destroy();
        rubble.Active = true;
        // Stops `Step`, which would otherwise go on moving the destroyed tower and crumble it
        // again.
        Enabled = false;
    }
}
