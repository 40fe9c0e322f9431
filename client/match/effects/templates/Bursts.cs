// What flashes and is gone: hits, explosions, puffs.
static class Bursts
{
    public static IEnumerable<SceneObject> All() =>
        [
            // blows
            Create("Splash", "hit-metal", copies: 20),
            Slashing(Create("LegendSplash", "hit-metal", copies: 10)),
            Create("BasicAttackSplash", "hit-stone"),
            Create("BasicAttackLeafSplash", "hit-leaf"),
            // shots
            Create("RangedSplash", "hit-magic"),
            Create("FireSplash", "hit-fire"),
            Create("HealerHit", "hit-light"),
            Create("CannonHit", "hit-iron"),
            Create("FireExplosion", "explosion"),
            OfSide("CreepBoltHit", "hit-bolt", copies: 20),
            OfSide("TowerBoltHit", "hit-tower", copies: 10),
            // what happens to units and things
            Create("CreepGoldEarned", "gold-burst"),
            Create("GroundCircleDust", "take-control"),
            Create("FlagRemoved", "vanish"),
            Create("Nexus Explosion", "core-fall", copies: 1),
            BelowBar("LevelUpSparks", "level-up"),
            Create("InventorySparks", "item-lands", copies: 1),
            OnUnit("FountainHeal", "fountain"),
        ];

    // `copies` are ready before the first is needed.
    public static SceneObject Create(string name, string art, int copies = 5) =>
        Ending(EffectArt.Create(name, art), EffectArt.LifeOf(art), copies);

    // The arc of a legend's weapon, which ends in the splash. Whoever places that turns it to the blow.
    static SceneObject Slashing(SceneObject splash)
    {
        var arc = new SceneObject("Slash") { EffectArt.Sprite("slash-light") };
        arc.LocalPosition = new(-0.8f, 0, 0.01f);
        splash.Add(arc);
        splash.Add(
            new Animator
            {
                Start = "slash",
                States =
                {
                    new("slash", 0.24f)
                    {
                        { "Slash", Aspect.Scale, 0.5f, 1.1f, Ease.Out, 0, 0.07f },
                        { "Slash", Aspect.Angle, 35, -15, Ease.Out },
                        { "Slash", Aspect.Alpha, 1, 0, Ease.Linear, 0.1f },
                    },
                },
            }
        );
        return splash;
    }

    static SceneObject OnUnit(string name, string art)
    {
        var burst = Create(name, art);
        burst.Add(new FollowUnit());
        return burst;
    }

    // Put on a legend's health bar, it shows at the feet.
    static SceneObject BelowBar(string name, string art)
    {
        const float height = 2.2f;
        var burst = Create(name, art);
        foreach (var part in burst.Children)
            part.LocalPosition -= new Vector3(0, height, 0);
        return burst;
    }

    // The pictures are there in the colours of both sides: "-own" and "-enemy".
    static SceneObject OfSide(string name, string art, int copies)
    {
        var ally = EffectArt.Create("Ally", art + "-own");
        var enemy = EffectArt.Create("Enemy", art + "-enemy");
        return Ending(
            new(name)
            {
                new TowerBoltHit { ally = ally, enemy = enemy },
                ally,
                enemy,
            },
            EffectArt.LifeOf(art + "-own"),
            copies
        );
    }

    static SceneObject Ending(SceneObject burst, float seconds, int copies)
    {
        burst.Add(new CleanUpAfterTime { time = seconds });
        burst.Add(new ObjectPoolable { initialNumberInPool = copies });
        return burst;
    }
}
