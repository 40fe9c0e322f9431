// Templates of the effects that come from legends' weapons: muzzle flashes, jets, flames and beams.
static class LegendPieces
{
    public static IEnumerable<SceneObject> All() =>
        [
            AtWeapon("MuzzleSparks", "muzzle", new()),
            AtWeapon("MuzzleSparksRocket", "muzzle", new()),
            AtWeapon("Teleport Jet", "cannon-jet", new()),
            AtWeapon("JumpingJet", "cannon-jet", new()),
            LandingJet(),
            Flamethrower(),
            HealingBeam(),
            Laser(),
        ];

    // Follows the position and rotation of the weapon's bone.
    static SceneObject AtWeapon(string name, string art, FollowSkeletonBone follower)
    {
        follower.followRotation = true;
        var piece = Bursts.Create(name, art, copies: 1);
        piece.Add(follower);
        return piece;
    }

    static SceneObject LandingJet()
    {
        var glow = EffectArt.Create("Glow", "landing-glow");
        var jet = AtWeapon("Landing Jet", "cannon-jet", new CannonLandingJet { glow = glow });
        jet.Add(glow);
        return jet;
    }

    static SceneObject Flamethrower()
    {
        var flame = Zones.Lasting("FlamethrowerAttack", "flame-jet", 0.3f);
        flame.Add(new FollowSkeletonBone());
        flame.Add(new FlameDistance { pSystems = [.. flame.FindAllBelow<Particles>()] });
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
                hum = Sound("healer.healingBeam", loops: true),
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
                runningSound = Sound("laser-running", loops: true),
                levelUpSound = Sound("laser-level-up"),
                endSound = Sound("laser-end"),
            }
        );

    // The sounds are where the beam begins.
    static SceneObject Beam(string name, BeamEffect beam)
    {
        var line = new SceneObject("Beam")
        {
            beam.lineRenderer,
            new LaserOffsetMat { renderer = beam.lineRenderer },
        };
        foreach (var sound in beam.Sounds)
            line.Add(sound);
        return new(name)
        {
            beam,
            new ObjectPoolable { initialNumberInPool = 1 },
            line,
            beam.startParticles,
            beam.impactParticles,
        };
    }

    static SoundSource Sound(string name, bool loops = false) =>
        new()
        {
            Clip = SoundClips.VariantsOf(name)[0],
            Bus = SoundBus.Effects,
            Loops = loops,
            Blend = SoundManager.spatialBlend,
            NearDistance = SoundManager.minDistanceForVolumeAttenuation,
        };

    // One of the lights that orbit the old oak's wand.
    public static SceneObject Wisp() => Orbiting("wisp", "#3CE6C0");

    // A light with a tail that orbits its object.
    public static SceneObject Orbiting(string sprite, Color color)
    {
        var light = new SceneObject("Light") { EffectArt.Sprite(sprite) };
        var tail = new Trail
        {
            Life = 0.35f,
            StartWidth = 0.14f,
            Colors = new() { { 0, color.Fade(0.7f) }, { 1, color.Fade(0) } },
        };
        light.Add(tail);
        return new("WispEffect")
        {
            new OrbitalWisp { wisp = light, trail = tail },
            light,
        };
    }
}
