// Templates of the ordinary projectiles, named as in the tuning tables.
static class Shots
{
    /// <summary>
    /// These colour only the thin wakes; the pictures bring their own colours.
    /// </summary>
    static readonly Color leaf = "#B6DC4F",
        healing = "#74E07A",
        steel = "#E6F4FF";

    /// <summary>
    /// Each call builds new objects and a new flight component, because Create and Assemble write
    /// into the flight they are given; one flight must not serve two templates.
    /// </summary>
    public static IEnumerable<SceneObject> All() =>
        [
            CreepBolt(),
            TowerBolt(),
            Create("thorn", new ArrowProjectile(), "thorn", "BasicAttackLeafSplash", "hit-arrow", wake: leaf),
            Create("arrow", new ArrowProjectile(), "arrow", "BasicAttackLeafSplash", "hit-arrow", wake: steel),
            Create("arrowVolley", new ArrowVolley(), "arrow", "ArrowInGround", "hit-arrow", wake: steel),
            Create("moonArrow", new ArrowProjectile(), "arrow-moon", "RangedSplash", "hit-magic", trail: "trail-moon", size: 2.6f),
            Create("fireArrow", new ArrowProjectile(), "arrow-fire", "FireSplash", "hit-fire", trail: "trail-fire"),
            Create("cannonball", new CannonManProjectile(), "cannonball", "CannonHit", "", spin: -5),
            Create("healerBolt", new HealerBasicAttackProjectile(), "bolt-heal", "HealerHit", "hit-magic", wake: healing),
            Create("witchSpirit", new Projectile(), "wisp-violet", "RangedSplash", "hit-magic", trail: "trail-spirit"),
            Create("brewDrop", new Projectile(), "brew", "BasicAttackLeafSplash", "hit-magic"),
            Create("magicianCard", new Projectile(), "card", "RangedSplash", "CardBurst", spin: -12),
            Create("wisp", new Projectile(), "wisp", "RangedSplash", "hit-magic", trail: "trail-wisp"),
            Create("seed", new Projectile(), "seed", "BasicAttackLeafSplash", "hit-arrow", spin: -9),
            Create("seedPod", new ChaoticSeedling(), "seed", "BasicAttackLeafSplash", "hit-stone", spin: -9),
            Create("ninjaStar", new TrailProjectile(), "throwing-star", "Splash", "hit-blade", spin: -18, wake: steel),
            Create("ogreBoulder", new Projectile(), "boulder", "BasicAttackSplash", "hit-stone", spin: -6),
            new("debugProjectile") { new DebugProjectile() },
        ];

    // Quieter than other shots, because there are many creeps.
    static SceneObject CreepBolt()
    {
        // The art "trail-bolt" must contain a particle system, because the flight takes the first
        // one found as its trail2.
        var trail = EffectArt.Create("Trail", "trail-bolt");
        var flight = new MinionProjectile("bolt")
        {
            trail2 = trail.FindBelow<Particles>()!,
            hitEffectName = "CreepBoltHit",
            hitSound = "hit-magic",
            hitSoundModifier = 0.3f,
        };
        return OfSide("creepBolt", flight, trail, 0.14f);
    }

    static SceneObject TowerBolt()
    {
        var trail = EffectArt.Create("Trail", "trail-tower");
        // The order of the particle systems in "trail-tower" matters: the first becomes trail2,
        // the second circleTrail. With fewer than two the indexing throws while the templates are
        // built.
        var clouds = trail.FindAllBelow<Particles>();
        var flight = new TowerProjectile("tower-bolt")
        {
            trail2 = clouds[0],
            circleTrail = clouds[1],
            fireSound = "TowerShot",
            volumeModifer = 1,
            hitEffectName = "TowerBoltHit",
            hitSound = "TowerShotHit",
        };
        return OfSide("towerBolt", flight, trail, 0.24f);
    }

    /// <summary>
    /// Shared end of the creep and tower bolts. A SideProjectile brings its own picture and image
    /// trail, so these are taken from the flight instead of being made from an art name. The image
    /// trail goes under the trail object and is therefore switched on and off together with the
    /// particles.
    /// </summary>
    static SceneObject OfSide(string name, SideProjectile flight, SceneObject trail, float width)
    {
        flight.imageTrail.StartWidth = width;
        trail.Add(flight.imageTrail);
        return Assemble(name, flight, new("Shot") { flight.mainProjectile }, trail);
    }

    // `spin` is in degrees per sixtieth of a second; a spinning projectile does not face its direction. `wake` colours a thin trail.
    public static SceneObject Create(
        string name,
        Projectile flight,
        string art,
        string hit,
        string sound,
        float spin = 0,
        string? trail = null,
        Color? wake = null,
        float size = 1
    )
    {
        flight.hitEffectName = hit;
        flight.hitSound = sound;
        // An exact comparison is enough, since callers pass literals and leave the default 0 for
        // shots that do not spin.
        flight.shouldRotate = spin == 0;
        // The picture gets a child of its own, so that size, depth and spin act on it alone and
        // leave the flight on the root and the trail untouched.
        var shot = new SceneObject("Shot") { EffectArt.Sprite(art) };
        shot.LocalScale = new(size);
        if (size > 1) // a large shot flies under the figures, so that it hides nobody
            shot.LocalPosition = new(0, 0, EffectArt.Low);
        // A spin of -18, as for the ninja star, is 1080 degrees or three turns per second.
        if (spin != 0)
            shot.Add(new SimpleSpin { speed = spin });
        // A named trail wins over a wake colour if both are given; with neither, as for the
        // cannonball, the projectile has no trail object at all.
        return Assemble(
            name,
            flight,
            shot,
            trail != null ? EffectArt.Create("Trail", trail)
                : wake is { } color ? Wake(color)
                : null
        );
    }

    /// <summary>
    /// Fades along its length from 60 percent of the colour's opacity to nothing. The object is
    /// called "Trail" like the particle trails, so both kinds give a projectile the same structure.
    /// </summary>
    static SceneObject Wake(Color color) =>
        new("Trail")
        {
            new Trail
            {
                Life = 0.12f,
                Gap = 0.2f,
                StartWidth = 0.09f,
                Colors = new() { { 0, color.Fade(0.6f) }, { 1, color.Fade(0) } },
            },
        };

    /// <summary>
    /// The last step for every projectile here but the debug one. The flight sits on the root and
    /// learns of its parts through enableOnLaunch and `trail`, so a new part must be made known to
    /// it as well as added.
    /// </summary>
    public static SceneObject Assemble(string name, Projectile flight, SceneObject shot, SceneObject? trail)
    {
        flight.enableOnLaunch = [shot];
        flight.trail = trail;
        flight.trailBonusLifeLength = 1;
        var whole = new SceneObject(name) { flight, new ObjectPoolable() };
        if (trail != null)
            whole.Add(trail);
        whole.Add(shot);
        // Flight and ObjectPoolable are components of the root, so only the trail and the shot are
        // switched off and the root stays active. Any child added before this loop would start
        // inactive too.
        foreach (var part in whole.Children)
            part.Active = false; // until the launch
        return whole;
    }
}
