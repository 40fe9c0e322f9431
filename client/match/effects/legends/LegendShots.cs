// Templates of the projectiles with their own flight behaviour, named as in the tuning tables.
static class LegendShots
{
    const int Cards = 8;

    static readonly string[] cardFaces = ["card", "card-heart", "card-star", "card-leaf", "card-back"];

    public static IEnumerable<SceneObject> All() => [CannonRocket(), CardBoomerang(), CardBurst(), Rabbit(), Flare(), TreeRoots()];

    static SceneObject CannonRocket() =>
        Shots.Assemble(
            "cannonRocket",
            new Rocket { hitEffectName = "FireExplosion" },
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
            cards[i] = Card();
        var burst = new SceneObject("CardBurst")
        {
            new ProjectileBurstImplosion
            {
                pieces = [.. cards.Select(card => card.Find<ProjectileBurstPiece>()!)],
                particles = [.. flash.FindAllBelow<Particles>()],
            },
            new ObjectPoolable { initialNumberInPool = 1 },
            flash,
        };
        foreach (var card in cards)
            burst.Add(card);
        return burst;
    }

    static SceneObject Card()
    {
        var face = EffectArt.Sprite(cardFaces[0]);
        return new("Card")
        {
            new ProjectileBurstPiece { sp = face, cardSprites = [.. cardFaces.Select(EffectArt.PictureOf)] },
            new SimpleSpinRandomized
            {
                minSpeed = 6,
                maxSpeed = 14,
                randomizeDirectionOnStart = true,
                percentChanceOfRandom = 50,
            },
            face,
        };
    }

    static SceneObject Rabbit()
    {
        var figure = new Figure("art/characters/magicianRabbit");
        var flight = new RabbitProjectile
        {
            rabbit = figure,
            shouldRotate = false,
            hitEffectName = "BasicAttackSplash",
            hitSound = "rabbit",
        };
        return Shots.Assemble("rabbit", flight, new("Shot") { new SceneObject("Rabbit") { figure } }, null);
    }

    static SceneObject Flare()
    {
        var flight = new ExplodingFlareProjectile { landedFlare = LandedFlare() };
        return Shots.Create("pyroFlare", flight, "flare", "", "hit-fire", trail: "trail-smoke");
    }

    // The flare that burns on the ground: sparks, and a wave of light as wide as the area that it sets on fire.
    static SceneObject LandedFlare()
    {
        var light = EffectArt.Sprite("ring-shock");
        light.Color = "#FFB03A";
        var ring = new DisplayRadiusToEclipse();
        var flare = EffectArt.Create("Landed Flare", "flare-lands");
        flare.Add(new PyroGroundFire());
        flare.Add(new SelfDestruct { selfdestruct_in = 5 });
        flare.Add(new GroundFlare { ellipse = ring });
        flare.Add(
            new SceneObject("Heat") // the ground is black before the flames are out
            {
                new SelfDestruct { selfdestruct_in = 1 },
                new SpawnEffectOnDestroy { effect = Scorch() },
            }
        );
        flare.Add(
            new SceneObject("Ring")
            {
                ring,
                new SceneObject("Wave") { light },
            }.OnGround()
        );
        flare.Add(
            new Animator
            {
                Start = "lands",
                States =
                {
                    new("lands", 0.6f)
                    {
                        { "Ring/Wave", Aspect.Scale, 0.2f, 1, Ease.Out, 0, 0.4f },
                        { "Ring/Wave", Aspect.Alpha, 1, 0, Ease.Linear, 0.25f, 0.6f },
                    },
                },
            }
        );
        return flare;
    }

    // What a fire leaves on the ground.
    static SceneObject Scorch()
    {
        var mark = EffectArt.Sprite("decal-scorch");
        return new("Scorch")
        {
            new FadeOutSprite
            {
                ourRenderer = mark,
                time = 8,
                fadeSpeed = 0.98f,
            },
            new SceneObject("Mark") { mark }.OnGround(),
        };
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
