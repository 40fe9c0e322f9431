// Templates of towers, cores and barracks.
static class BuildingTemplates
{
    // Shortened, so that the ground in front of a building is not part of its tap area.
    static readonly Vector2 tapArea = new(1, 0.75f);

    public static SceneObject Tower() => Tower("tower-front", crystalHeight: 3.56f, "tower-ruin", back: ("tower-back", 2.66f));

    public static SceneObject GoblinTower() => Tower("goblin-tower", crystalHeight: 3.3f, "goblin-ruin", back: null);

    /// <summary>
    /// The component and the scene object must receive the same `picture`, `aim` and `range`
    /// instances: `Tower` holds references to the very pieces that are added below. A second
    /// instance in either place would leave the component steering something that is not in the
    /// scene.
    /// </summary>
    static SceneObject Tower(string look, float crystalHeight, string ruin, (string, float)? back)
    {
        var picture = new Sprite();
        var aim = Aim();
        var range = AttackRadiusDisplay.Create();
        var tower = new Tower
        {
            radius = range.Find<AttackRadiusDisplay>(),
            picture = picture,
            look = look,
            back = back,
            brokenBase = ruin,
            crystalHeight = crystalHeight,
            targetLineRenderer = aim,
            projectileTargetHeight = 1.4f,
            selectionCanvasScaling = tapArea,
        };
        return new SceneObject("tower")
        {
            tower,
            picture,
            new SeeThrough(),
            Line(aim),
            range,
            UnitMarks.Target(1.3f),
            UnitMarks.HealthBar(4.8f),
        };
    }

    /// <summary>
    /// The gem is a child object of its own, so that the animator can move it while the base stands
    /// still. The sparks hang on the gem and move with it, whereas the fire hangs on the nexus and
    /// stays put.
    /// </summary>
    public static SceneObject Nexus()
    {
        var picture = new Sprite();
        var aim = Aim();
        SceneObject sparks = InactiveEffect("ray-leaves", height: 3.4f, size: 2.5f),
            fire = InactiveEffect("burning", height: 1.2f, size: 1.5f);
        var crystal = new Sprite();
        // The animation tracks in `Floating` address this object by the name "Gem", so the two
        // must be renamed together.
        var gem = new SceneObject("Gem") { crystal, sparks };
        var motion = Floating();
        var nexus = new Nexus
        {
            picture = picture,
            look = "core-base",
            crystalHeight = 3.4f,
            targetLineRenderer = aim,
            projectileTargetHeight = 2.2f,
            selectionCanvasScaling = tapArea,
            gem = gem,
            animator = motion,
            onDeathEffects = [sparks],
            onExplosionEffects = [fire],
        };
        return new SceneObject("nexus")
        {
            nexus,
            new AssetCacheUnit { unit = "nexus" },
            picture,
            new SeeThrough { parts = [crystal] },
            motion,
            gem,
            fire,
            Line(aim),
            UnitMarks.Target(2.3f),
            UnitMarks.HealthBar(5.8f),
        };
    }

    // It shoots at nobody, but it breaks like a tower.
    public static SceneObject GoblinCage()
    {
        // Unlike the real towers it gets no attack radius display and no back picture, so those
        // members of `Tower` keep their defaults here.
        var picture = new Sprite();
        var aim = Aim();
        var cage = new Tower
        {
            picture = picture,
            look = "cage",
            brokenBase = "cage-ruin",
            crystalHeight = 1,
            targetLineRenderer = aim,
            projectileTargetHeight = 0.8f,
            selectionCanvasScaling = tapArea,
        };
        return new SceneObject("goblinCage")
        {
            cage,
            picture,
            new SeeThrough(),
            Line(aim),
            UnitMarks.Target(0.9f),
            UnitMarks.HealthBar(2.5f),
        };
    }

    /// <summary>
    /// The plainest of the buildings: it has no aim line, no crystal height and no ruin.
    /// </summary>
    public static SceneObject Barracks()
    {
        var picture = new Sprite();
        var barracks = new Barracks
        {
            picture = picture,
            look = "barracks",
            projectileTargetHeight = 0.8f,
            selectionCanvasScaling = tapArea,
        };
        return new SceneObject("barracks") { barracks, picture, new SeeThrough(), UnitMarks.Target(1.5f), UnitMarks.HealthBar(2.5f) };
    }

    // An effect in front of the building that starts inactive.
    static SceneObject InactiveEffect(string art, float height, float size)
    {
        var effect = EffectArt.Create(art, art);
        effect.LocalPosition = new(0, height, -0.02f);
        effect.LocalScale = new(size, size, 1);
        // `Nexus` receives these effects in its death and explosion lists, and until then they
        // must not show.
        effect.Active = false;
        return effect;
    }

    // Drawn in front of the unit that it points at.
    static SceneObject Line(Line aim)
    {
        var line = new SceneObject("Aim") { aim };
        line.LocalPosition = new(0, 0, -1);
        return line;
    }

    /// <summary>
    /// Slightly wider at its end than at its start. Each building needs its own instance, since the
    /// line is both added to the scene and handed to the component.
    /// </summary>
    static Line Aim() => new() { StartWidth = 0.06f, EndWidth = 0.1f };

    // The core's gem floats up and down; when the core dies it rises and shakes until it bursts.
    static Animator Floating()
    {
        const float rise = 0.6f;
        var dying = new AnimatorState("initiateDeath", Game.EndGameDelay)
        {
            { "Gem", Aspect.Y, rise },
            { "Gem", Aspect.Scale, 1, 1.12f, Ease.In },
        };
        // Adds one short sideways sweep for every 0.06 seconds, starting at 0.3. The width grows
        // with time: the first sweep runs from 0.015 to -0.015, and one at 1.5 seconds would run
        // from 0.075 to -0.075. Each sweep starts again on the positive side, and that jump makes
        // the gem shake instead of swing.
        for (float time = 0.3f; time < Game.EndGameDelay; time += 0.06f)
            dying.Add("Gem", Aspect.X, 0.05f * time, -0.05f * time, Ease.Linear, time, time + 0.06f);
        return new()
        {
            Start = "float",
            IsInRealTime = true,
            States =
            {
                new("float", 4, loops: true) { { "Gem", Aspect.Y, 0, 0.14f, null, 0, 2 }, { "Gem", Aspect.Y, 0.14f, 0, null, 2, 4 } },
                dying,
            },
        };
    }
}
