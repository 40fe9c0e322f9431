// Templates of the projectiles with their own flight behaviour, named as in the tuning tables.
static class LegendShots
{
    const int Cards = 8;

    public static IEnumerable<SceneObject> All() => [CannonRocket(), CardBoomerang(), CardBurst(), Rabbit(), TreeRoots()];

    static SceneObject CannonRocket() =>
        Shots.Assemble(
            "cannonRocket",
            new Rocket { hitEffectName = "FireExplosion", hitSound = "CannonExplosion" },
            new("Shot") { EffectArt.Sprite("rocket") },
            EffectArt.Create("Trail", "trail-smoke")
        );

    static SceneObject CardBoomerang() =>
        Shots.Assemble(
            "cardBoomerang",
            new BoomerangProjectile
            {
                hitEffectName = "CardBurst",
                hasProjectileArc = false,
                shouldRotate = false,
                endZ = 0.8f,
            },
            new SceneObject("Shot")
            {
                EffectArt.Sprite("card"),
                new SimpleSpin { speed = -14 },
            }.At(0, 0, 1.5f),
            EffectArt.Create("Trail", "trail-spirit")
        );

    // The card boomerang's hit effect.
    static SceneObject CardBurst()
    {
        var flash = EffectArt.Create("Flash", "card-flash");
        var cards = new SceneObject[Cards];
        for (int i = 0; i < Cards; i++)
            cards[i] = new("Card")
            {
                EffectArt.Sprite(i % 2 == 0 ? "card" : "card-back"),
                new SimpleSpin { speed = 10 },
            };
        var burst = new SceneObject("CardBurst")
        {
            new ProjectileBurstImplosion { pieces = cards, particles = [.. flash.FindAllBelow<Particles>()] },
            new ObjectPoolable { initialNumberInPool = 1 },
            flash,
        };
        foreach (var card in cards)
            burst.Add(card);
        return burst;
    }

    static SceneObject Rabbit()
    {
        var figure = new Figure("art/characters/magicianRabbit");
        var flight = new RabbitProjectile
        {
            rabbit = figure,
            shouldRotate = false,
            hitEffectName = "BasicAttackSplash",
        };
        return Shots.Assemble("rabbit", flight, new("Shot") { new SceneObject("Rabbit") { figure } }, null);
    }

    static SceneObject TreeRoots()
    {
        var roots = Zones.Lasting("treeRoots", "roots-crawl", 5);
        roots.Add(new TreeRoot());
        roots.Add(new UnitSoundEffect { soundEffectName = "roots" });
        roots.Add(new ObjectPoolable { initialNumberInPool = 1 });
        return roots;
    }
}
