/*
 * Drives developer scenes with key presses on a headless host and checks which objects appear,
 * move or switch off. Open registers a scene under its name, loads it and runs 0.2 seconds, so
 * that World can be searched when it returns. A key then acts on the scene, and the host runs for
 * a fixed time or until a condition holds. Objects are looked up anew after each Open, because
 * they belong to the scene just loaded.
 */
namespace Tests;

public sealed class EffectSceneTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    [Fact]
    public void Keys_show_more_particles_an_effect_a_laser_and_the_dragons_fire()
    {
        Allow("No translation of"); // developers read English
        Open("particles");
        // Holds one child that is off before the key, so the later check is about this same
        // object. First throws if none is off.
        var hidden = World
            .FindAll<ParticleCounter>()[0]
            .particleSystemParents.SelectMany(cloud => cloud.Children)
            .First(part => !part.Active);
        host.Key(Keys.A);
        Assert.True(hidden.Active);

        Open("effects");
        Assert.Empty(World.FindAll<DragonGroundBurn>());
        host.Key(Keys.A);
        host.RunUntil(() => World.FindAll<DragonGroundBurn>().Count == 1);

        Open("lasers");
        var laser = World.FindAll<LaserController>()[0].lasers[0].Find<Line>()!;
        Assert.False(laser.Enabled);
        host.Key(Keys.Digit1);
        Assert.True(laser.Enabled);
        host.Key(Keys.Digit0);
        Assert.False(laser.Enabled);

        Open("dragon");
        host.Key(Keys.A);
        host.RunUntil(() => World.FindAll<DragonBreath>().Count == 1);
    }

    [Fact]
    public void The_cannoneer_walks_in_speaks_and_leaves_as_often_as_wanted()
    {
        Allow("No translation of");
        Open("walk-in");
        var hero = World.Find<COMMERCIALCannonWalkIn>()!.anim;
        // Read after the scene has run for 0.2 seconds, so the return is compared with a
        // tolerance. The second take starts from where the key has put him.
        float away = hero.Owner.X;
        for (int take = 0; take < 2; take++)
        {
            host.RunUntil(() => hero.Skeleton.Current(0)!.Name == "Stand");
            Assert.True(hero.Owner.X > away + 5);
            host.RunUntil(() => hero.Skeleton.Current(0)!.Name == "Launch");
            host.Run(0.5f);
            Assert.True(hero.Owner.Y > 1);
            host.Key(Keys.A);
            host.Frame();
            Assert.Equal(
                (away, 0),
                (hero.Owner.X, hero.Owner.Y),
                (one, other) => MathF.Abs(one.Item1 - other.Item1) < 0.6f && MathF.Abs(one.Item2 - other.Item2) < 0.1f
            );
        }
    }

    [Fact]
    public void Every_effect_can_be_tried_out()
    {
        Allow("No translation of"); // developers read English
        Open("effects");
        var caster = World.FindAll<EffectPlaygroundCaster>()[0];
        foreach (var effect in EffectsManager.instance!.effects.Values)
        {
            caster.testEffect = effect;
            host.Key(Keys.A);
            host.Run(0.1f);
        }
        // The effects start 0.1 seconds apart and overlap; this gives the last ones time to play
        // on.
        host.Run(3);
    }

    [Fact]
    public void A_card_burst_can_be_repeated()
    {
        Allow("No translation of"); // developers read English
        Open("effects");
        World.FindAll<EffectPlaygroundCaster>()[0].testEffect = EffectsManager.instance!.effects["CardBurst"];
        host.Key(Keys.A);
        // Both rounds watch this one burst, so Z has to replay it with the same pieces: shown
        // after 0.5 seconds, hidden by 3.5.
        var burst = Assert.Single(World.FindAll<ProjectileBurstImplosion>());
        for (int i = 0; i < 2; i++)
        {
            host.Run(0.5f);
            Assert.All(burst.pieces, card => Assert.True(card.Owner.IsActive));
            host.Run(3);
            Assert.All(burst.pieces, card => Assert.False(card.Owner.IsActive));
            host.Key(Keys.Z);
        }
    }

    void Open(string name)
    {
        Scenes.Add(name, DeveloperScenes.Find(name, null));
        Scenes.Load(name);
        host.Run(0.2f);
    }
}
