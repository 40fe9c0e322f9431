// Templates of the ordinary projectiles, named as in the tuning tables.
static class Shots
{
    static readonly Color leaf = "#B6DC4F",
        moon = "#8FD6FF",
        healing = "#74E07A",
        steel = "#E6F4FF";

    public static IEnumerable<SceneObject> All() =>
        [
            // quieter, because there are many creeps
            OfSide(
                "creepBolt",
                new MinionProjectile("bolt")
                {
                    hitEffectName = "CreepBoltHit",
                    hitSound = "hit-magic",
                    hitSoundModifier = 0.3f,
                },
                0.14f
            ),
            OfSide(
                "towerBolt",
                new TowerProjectile("tower-bolt")
                {
                    fireSound = "TowerShot",
                    volumeModifer = 1,
                    hitEffectName = "TowerBoltHit",
                    hitSound = "TowerShotHit",
                },
                0.24f
            ),
            Create("thorn", "thorn", "BasicAttackLeafSplash", "hit-arrow", wake: leaf),
            Create("arrow", "arrow", "BasicAttackLeafSplash", "hit-arrow", wake: steel),
            Create("arrowVolley", "arrow", "BasicAttackLeafSplash", "hit-arrow", wake: steel),
            Create("moonArrow", "arrow-moon", "RangedSplash", "hit-magic", wake: moon),
            Create("fireArrow", "arrow-fire", "FireSplash", "hit-fire", trail: "trail-fire"),
            Create("cannonball", "cannonball", "CannonHit", "CannonExplosion", spin: -5),
            Create("healerBolt", "bolt-heal", "HealerHit", "hit-magic", wake: healing),
            Create("witchSpirit", "wisp-violet", "RangedSplash", "hit-magic", trail: "trail-spirit"),
            Create("brewDrop", "brew", "BasicAttackLeafSplash", "hit-magic"),
            Create("magicianCard", "card", "RangedSplash", "CardBurst", spin: -12),
            Create("wisp", "wisp", "RangedSplash", "hit-magic", trail: "trail-wisp"),
            Create("seed", "seed", "BasicAttackLeafSplash", "hit-arrow", spin: -9),
            Create("seedPod", "seed", "BasicAttackLeafSplash", "hit-stone", spin: -9),
            Create("ninjaStar", "throwing-star", "Splash", "hit-blade", spin: -18, wake: steel),
            Create("ogreBoulder", "boulder", "BasicAttackSplash", "hit-stone", spin: -6),
            Create("pyroFlare", "flare", "FireSplash", "hit-fire", trail: "trail-smoke"),
        ];

    static SceneObject OfSide(string name, SideProjectile flight, float width)
    {
        flight.imageTrail.StartWidth = width;
        return Assemble(name, flight, new("Shot") { flight.mainProjectile }, new("Trail") { flight.imageTrail });
    }

    // `spin` is in degrees per sixtieth of a second; a spinning projectile does not face its direction. `wake` colours a thin trail.
    static SceneObject Create(string name, string art, string hit, string sound, float spin = 0, string? trail = null, Color? wake = null)
    {
        var flight = new Projectile
        {
            hitEffectName = hit,
            hitSound = sound,
            shouldRotate = spin == 0,
        };
        var shot = new SceneObject("Shot") { EffectArt.Sprite(art) };
        if (spin != 0)
            shot.Add(new SimpleSpin { speed = spin });
        return Assemble(
            name,
            flight,
            shot,
            trail != null ? EffectArt.Create("Trail", trail)
                : wake is { } color ? Wake(color)
                : null
        );
    }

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

    public static SceneObject Assemble(string name, Projectile flight, SceneObject shot, SceneObject? trail)
    {
        flight.enableOnLaunch = [shot];
        flight.trail = trail;
        flight.trailBonusLifeLength = 1;
        var whole = new SceneObject(name) { flight, new ObjectPoolable() };
        if (trail != null)
            whole.Add(trail);
        whole.Add(shot);
        foreach (var part in whole.Children)
            part.Active = false; // until the launch
        return whole;
    }
}
