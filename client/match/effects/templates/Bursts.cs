// Templates of short one-off effects: hits, explosions, puffs.
static class Bursts
{
    public static IEnumerable<SceneObject> All() =>
        [
            // melee hits
            Create("Splash", "hit-metal", copies: 20),
            WithSlash(Create("LegendSplash", "hit-metal", copies: 10)),
            Create("BasicAttackSplash", "hit-stone"),
            Create("BasicAttackLeafSplash", "hit-leaf"),
            // projectile hits
            Create("RangedSplash", "hit-magic"),
            Create("FireSplash", "hit-fire"),
            Create("HealerHit", "hit-light"),
            Create("CannonHit", "hit-iron"),
            Create("Cannonball Explosion", "hit-iron"),
            WithSound(Create("FireExplosion", "explosion"), "explosion"),
            ArrowInGround(),
            OfSide("CreepBoltHit", "hit-bolt", copies: 20),
            OfSide("TowerBoltHit", "hit-tower", copies: 10),
            // events of units and items
            Create("CreepGoldEarned", "gold-burst"),
            Create("GroundCircleDust", "take-control"),
            Create("FlagRemoved", "vanish"),
            Create("Nexus Explosion", "core-fall", copies: 1),
            BelowBar("LevelUpSparks", "level-up"),
            Create("InventorySparks", "item-lands", copies: 1),
            OnUnit("FountainHeal", "fountain"),
        ];

    // `copies` is the initial size of the pool.
    public static SceneObject Create(string name, string art, int copies = 5) =>
        Ending(EffectArt.Create(name, art), EffectArt.LifeOf(art), copies);

    // Adds the stroke of a legend's weapon to a hit effect, each time another one. The caller rotates the effect to the direction of the
    // blow.
    static SceneObject WithSlash(SceneObject splash)
    {
        var slash = new AnimatorState("slash", 0.24f)
        {
            { "Slash", Aspect.Scale, 0.5f, 1.1f, Ease.Out, 0, 0.07f },
            { "Slash", Aspect.Angle, 35, -15, Ease.Out },
        };
        var strokes = new SceneObject("Slash") { new PlayRandomEffect() };
        strokes.LocalPosition = new(-0.8f, 0, 0.01f);
        foreach (string stroke in (string[])["slash-light", "slash-heavy", "slash-stab"])
        {
            strokes.Add(new SceneObject(stroke) { EffectArt.Sprite(stroke) });
            slash.Add($"Slash/{stroke}", Aspect.Alpha, 1, 0, Ease.Linear, 0.1f);
        }
        splash.Add(strokes);
        splash.Add(new Animator { Start = "slash", States = { slash } });
        return splash;
    }

    // An arrow that fell from the sky sticks in the ground for a while. The air still runs after it.
    static SceneObject ArrowInGround()
    {
        var arrow = EffectArt.Sprite("arrow-stuck");
        var air = new Line
        {
            Picture = EffectArt.PictureOf("gust"),
            StartWidth = 0.12f,
            EndWidth = 0.12f,
        };
        air.SetPoints(new(-0.9f, 1.6f), new(-0.1f, 0.2f));
        return new("ArrowInGround")
        {
            new FadeOutSprite
            {
                ourRenderer = arrow,
                time = 5,
                fadeSpeed = 0.97f,
            },
            arrow,
            new SceneObject("Air")
            {
                air,
                new Arrow
                {
                    renderer = air,
                    textureSpeed = 6,
                    lifeSpan = 0.3f,
                },
            },
        };
    }

    static SceneObject OnUnit(string name, string art)
    {
        var burst = Create(name, art);
        burst.Add(new FollowUnit());
        return burst;
    }

    // For effects that are positioned at a legend's health bar but should appear at its feet.
    static SceneObject BelowBar(string name, string art)
    {
        const float height = 2.2f;
        var burst = Create(name, art);
        foreach (var part in burst.Children)
            part.LocalPosition -= new Vector3(0, height, 0);
        return burst;
    }

    // Takes the colour of the team that fired.
    static SceneObject OfSide(string name, string art, int copies)
    {
        var hit = Create(name, art, copies);
        var clouds = hit.FindAllBelow<Particles>();
        hit.Add(
            new TowerBoltHit
            {
                spikes = clouds[0],
                fireCurve = clouds[1],
                nova = clouds[2],
            }
        );
        return hit;
    }

    // For effects that sound the same whoever caused them.
    public static SceneObject WithSound(SceneObject burst, string sound)
    {
        burst.Add(new EffectSound { sound = sound });
        return burst;
    }

    static SceneObject Ending(SceneObject burst, float seconds, int copies)
    {
        burst.Add(new CleanUpAfterTime { time = seconds });
        burst.Add(new ObjectPoolable { initialNumberInPool = copies });
        return burst;
    }
}
