// Templates of the effects that come from legends' weapons: muzzle flashes, jets, flames and beams.
static class LegendPieces
{
    public static IEnumerable<SceneObject> All() =>
        [
            AtWeapon("MuzzleSparks", "muzzle"),
            AtWeapon("MuzzleSparksRocket", "muzzle"),
            AtWeapon("Teleport Jet", "cannon-jet"),
            AtWeapon("Landing Jet", "cannon-jet"),
            AtWeapon("JumpingJet", "cannon-jet"),
            Flamethrower(),
            HealingBeam(),
            Laser(),
        ];

    // Follows the position and rotation of the weapon's bone.
    static SceneObject AtWeapon(string name, string art)
    {
        var piece = Bursts.Create(name, art, copies: 1);
        piece.Add(new FollowSkeletonBone { followRotation = true });
        return piece;
    }

    static SceneObject Flamethrower()
    {
        var flame = Zones.Lasting("FlamethrowerAttack", "flame-jet", 0.3f);
        flame.Add(new FollowSkeletonBone());
        flame.Add(new FlameDistance());
        flame.Add(new ObjectPoolable { initialNumberInPool = 2 });
        return flame;
    }

    static SceneObject HealingBeam() =>
        Beam(
            "healingBeam",
            new HealBeamEffect
            {
                lineRenderer = new()
                {
                    Picture = EffectArt.PictureOf("beam-heal"),
                    StartWidth = 0.4f,
                    EndWidth = 0.55f,
                },
                startParticles = Attracted(EffectArt.Create("Start", "beam-leaves")),
                impactParticles = EffectArt.Create("End", "beam-arrives"),
            }
        );

    static SceneObject Attracted(SceneObject sparks)
    {
        sparks.Add(new ParticleAttraction { myParticleSystem = sparks.FindBelow<Particles>()! });
        return sparks;
    }

    static SceneObject Laser() =>
        Beam(
            "laser",
            new LaserEffect
            {
                lineRenderer = new(),
                startParticles = EffectArt.Create("Start", "ray-leaves"),
                impactParticles = EffectArt.Create("End", "ray-arrives"),
            }
        );

    static SceneObject Beam(string name, BeamEffect beam) =>
        new(name)
        {
            beam,
            new ObjectPoolable { initialNumberInPool = 1 },
            new SceneObject("Beam") { beam.lineRenderer },
            beam.startParticles,
            beam.impactParticles,
        };

    // One of the lights that orbit the old oak's wand.
    public static SceneObject Wisp()
    {
        var light = new SceneObject("Light") { EffectArt.Sprite("wisp") };
        var tail = new Trail
        {
            Life = 0.35f,
            StartWidth = 0.14f,
            Colors = new() { { 0, "#3CE6C0B0" }, { 1, "#3CE6C000" } },
        };
        light.Add(tail);
        return new("WispEffect")
        {
            new OrbitalWisp { wisp = light, trail = tail },
            light,
        };
    }
}
