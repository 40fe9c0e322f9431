/*
 * Sends commands about units and effects to the game and checks when effects appear, follow, hide,
 * end and are used again. The commands e and ue place an effect or, with r, remove it; one that
 * has an id is found through Effect until it ends. GetGeneralEffect hands out pooled copies, so a
 * test may meet the same object twice and must find no trace of its last use. All leaves out
 * inactive components, which is how the tests tell that an effect is no longer shown.
 */
namespace Tests;

public sealed class EffectTests : EffectTest
{
    [Fact]
    public void Every_unit_and_projectile_of_the_tables_has_a_template()
    {
        // Returns the keys whose prefab the given lookup answers with null, so a failure names the
        // entries that lack a template.
        string[] Without(string section, Func<string, object?> find) =>
            [.. Tuner.Section(section).Keys.Where(key => find(Tuner.Section(section)[key]["prefab"].Text!) == null)];

        Assert.Empty(Without("units", UnitTemplates.Create));
        Expect("Couldn't find effect: rockGiantTotem"); // it stands and never flies
        Assert.Equal(["rockGiantTotem"], Without("projectiles", EffectsManager.GetGeneralEffect));
    }

    [Fact]
    public void An_effect_that_ends_frees_its_id()
    {
        SceneObject Place()
        {
            var effect = new SceneObject("Light") { new Effect() }.Spawn();
            Effect.RegisterId(5, effect);
            return effect;
        }
        var first = Place();
        // The second light has already been spawned when RegisterId throws, yet after a frame only
        // the first may be left.
        Assert.Throws<InvalidOperationException>(Place);
        host.Frame();
        Assert.Same(first.Find<Effect>(), Assert.Single(All<Effect>()));
        first.DestroyNow();
        // This would throw again if destroying the first light had not freed id 5.
        var second = Place();
        Say("e", new Fields().Put("id", 5).Put("r", true));
        host.Frame();
        Assert.True(second.IsDestroyed);
        Assert.Empty(Effect.effectMap);
    }

    [Fact]
    public void An_effect_on_a_unit_follows_it_and_ends_with_it()
    {
        var unit = Create("creepMelee", 1, 2);
        Say("e", new Fields().Put("t", 1).Put("p", "FountainHeal"));
        var light = Assert.Single(All<FollowUnit>()).Owner;
        // The unit is moved after the effect was placed, so the light has to keep up with it and
        // not just start there.
        unit.SetPlace(new(4, 1));
        host.Frame();
        Assert.Equal(unit.Owner.Position, light.Position);
        unit.Owner.DestroyNow();
        host.Frame();
        Assert.False(light.IsActive);
    }

    // As when the window stood still while the match went on.
    [Fact]
    public void After_a_pause_only_what_goes_on_is_shown()
    {
        var fallen = Create("blueNinja", 1, 2);
        Create("creepMelee", 2, 2);
        var light = new Fields().Put("t", 2).Put("p", "FountainHeal");
        var blow = new Fields().Put("id", 1).Put("amount", 5);
        // The pause is one frame of 30 seconds. The commands after it first belong to moment 20
        // and only then reach 30, so the blows between are old news and show no numbers. Of the
        // two lights, one with an id and one without, a single one is left.
        host.Frame(30);
        Say("t", new Fields().Put("t", 20f));
        Say("respawn", new Fields().Put("id", 1).Put("t", 15f));
        for (int i = 0; i < 200; i++)
            Say("tick", blow);
        Say("e", light);
        Say("e", light.Put("id", 5));
        Say("t", new Fields().Put("t", 30f));
        Assert.Empty(All<HealthTick>());
        Assert.Single(All<FollowUnit>());
        // The respawn was due 15 seconds after moment 20, that is at 35, so at 30 there are 5
        // seconds left.
        Assert.Equal(5, fallen.timeTillRespawn - Time.Now, 0.001f);
        host.Frame();
        Say("tick", blow);
        Assert.Single(All<HealthTick>());
    }

    // Else the footprints of an invisible ninja would show foes where he goes.
    [Theory]
    [InlineData("hasteStatus")]
    [InlineData("shieldStatus")]
    [InlineData("markedStatus")]
    public void What_marks_a_unit_is_invisible_with_it(string sign)
    {
        Create("blueNinja", 1, 2, isOwn: false);
        Say("e", new Fields().Put("id", 5).Put("t", 1).Put("p", sign));
        var parts = Effect.GetEffectWithId(5)!.Children;
        // The unit hides twice with a sight of it between, so the parts must return as well as
        // vanish. The round ends hidden, which matters for the removal below.
        foreach (bool isHidden in new[] { false, true, false, true })
        {
            var data = new Fields().Put("id", 1);
            // An update that does not mention hidden makes the unit visible again.
            Say("u", isHidden ? data.Put("hidden", true) : data);
            host.Frame();
            Assert.All(parts, part => Assert.Equal(!isHidden, part.Active));
        }
        // The effect is removed while its parts are switched off; without a reset they would go
        // back to the pool that way.
        Say("e", new Fields().Put("id", 5).Put("r", true));
        host.Run(3);
        Assert.All(parts, part => Assert.True(part.Active)); // for the next unit
    }

    [Fact]
    public void A_puff_of_smoke_stays_where_somebody_vanished()
    {
        var ninja = Create("blueNinja", 1, 2, isOwn: false);
        // The ninja is hidden before the smoke is ordered, so the smoke must show although its
        // unit does not.
        Say("u", new Fields().Put("id", 1).Put("hidden", true));
        Say("ue", new Fields().Put("uID", 1).Put("t", 1).Put("p", "shadowStep"));
        var smoke = Assert.Single(All<FollowUnit>()).Owner;
        ninja.SetPlace(new(4, 0));
        host.Frame();
        // The ninja has gone on to 4, but the smoke keeps the place where it began.
        Assert.Equal(2, smoke.X);
    }

    [Fact]
    public void An_effect_that_fails_on_its_unit_can_still_be_removed()
    {
        Expect("Error with effect");
        Create("creepMelee", 1, 2);
        // Setting up this effect on the creep fails, but it must be registered under id 5 all the
        // same, or the removal would not find it and it would stay.
        Say("ue", new Fields().Put("uID", 1).Put("t", 1).Put("id", 5).Put("p", "AiDebugTextEffect").Put("m", 5));
        Assert.Same(Assert.Single(All<AiDebugTextEffect>()).Owner, Effect.GetEffectWithId(5));
        Say("ue", new Fields().Put("id", 5).Put("r", true));
        Assert.Null(Effect.GetEffectWithId(5));
    }

    // Otherwise the splashes of creeps would shrink with every hit, and a zone would pass its size on to the next one.
    [Fact]
    public void A_pooled_effect_does_not_inherit_the_size_and_duration_of_its_last_use()
    {
        var zone = new Fields().Put("p", "earthquake").Put("px", 1f).Put("py", 2f).Put("sx", 3f).Put("sy", 3f).Put("a", 1f).Put("d", 0.5f);
        Say("e", zone);
        var first = Assert.Single(All<CleanUpAfterTime>()).Owner;
        Assert.Equal(new(1, 2, 0.2f), first.Position);
        Assert.Equal(new(3, 3, 1), first.LocalScale);
        // The zone was given 0.5 seconds, so by now it has ended and gone back to the pool.
        host.Run(0.6f);
        Assert.False(first.IsActive);
        var second = EffectsManager.GetGeneralEffect("earthquake")!;
        Assert.Same(first, second);
        Assert.Equal((Vector3.One, Vector3.Zero), (second.LocalScale, second.LocalAngles));
        // The copy outlives another 0.6 seconds, which it could not if the old 0.5 still applied.
        host.Run(0.6f);
        Assert.True(second.IsActive);
    }

    [Fact]
    public void Developers_can_switch_effects_off()
    {
        Create("fighter", 1, 0);
        QuorvaleSettings.SetIsDevModeAccess(true);
        DevSettingsMenu.effectsEnabled = false;
        foreach (string command in new[] { "e", "ue" })
            Say(command, new Fields().Put("uID", 1).Put("p", "earthquake").Put("px", 1f).Put("py", 2f));
        // The switch is static, so it is turned on again before the assertion; a failure there
        // would otherwise leave effects off for later tests.
        DevSettingsMenu.effectsEnabled = true;
        Assert.Empty(All<CleanUpAfterTime>());
    }

    [Fact]
    public void A_lasting_effect_fades_after_its_time()
    {
        Say("e", new Fields().Put("p", "mendingCircle").Put("px", 0f).Put("py", 0f).Put("d", 2f));
        var zone = Assert.Single(All<CleanUpWhenParticleEffectIsFinished>()).Owner;
        host.Run(1.9f);
        Assert.Contains(All<Particles>(), cloud => cloud.Alive.Length > 5);
        // This reaches 3.5 seconds. A particle born at the very end, at 2, is gone by 3.44, and
        // the zone itself is cleared away a little later.
        host.Run(1.6f); // the longest particles live for 1.44 s
        Assert.All(All<Particles>(), cloud => Assert.True(cloud.HasEnded));
        host.Run(2);
        Assert.False(zone.IsActive);
    }

    [Fact]
    public void Low_effect_quality_shows_fewer_particles()
    {
        // The ten seconds after counting let the burst end, so that nothing of the first count is
        // left in the second.
        int Count()
        {
            var burst = EffectsManager.GetGeneralEffect("FireExplosion")!;
            host.Run(0.1f);
            int count = burst.FindAllBelow<Particles>().Sum(cloud => cloud.Alive.Length);
            host.Run(10);
            return count;
        }
        int high = Count();
        QuorvaleSettings.SetIsEffectQuality(false);
        // The division is whole: 41 particles would allow at most 20. At least one must remain, or
        // the effect would be lost.
        Assert.InRange(Count(), 1, high / 2);
    }

    // In game units²; a legend's figure has about 2.5.
    [Fact]
    public void No_spell_hides_who_stands_in_it()
    {
        const float largestPiece = 1.5f,
            largestCloud = 5;
        const float shortest = 0.25f,
            seeThrough = 0.45f;
        foreach (var (spell, _) in EffectArt.Spells)
        foreach (var cloud in EffectArt.Create(spell, spell).FindAllBelow<Particles>())
        {
            var pieces = cloud.Settings;
            bool isInFront = cloud.Owner.LocalPosition.Z < EffectArt.Behind;
            // Three kinds of cloud may be large: those behind the figures, those that do not loop
            // and live no longer than 0.25 seconds, and those that begin faint enough to see
            // through.
            if (!isInFront || pieces.Life.To <= shortest && !pieces.Loops || pieces.ColorOverLife![0].A <= seeThrough)
                continue;
            // The size is taken at its peak and turned into game units. A peak of 2 at 4 units per
            // unit gives 0.5, so a picture of 2 by 2 covers 4 * 0.25 = 1; that passes for one
            // piece, and for a cloud of up to five.
            float size = pieces.SizeOverLife!.Peak / pieces.UnitsPerUnit,
                piece = pieces.Pictures.Max(picture => picture.Size.X * picture.Size.Y) * size * size;
            Assert.True(piece <= largestPiece && piece * pieces.Most <= largestCloud, $"{spell}: {cloud.Owner.Name} hides figures");
        }
    }

    [Fact]
    public void Many_effects_at_once_allocate_nothing()
    {
        // The first round may allocate, since it fills the pools; only the second, which can use
        // those copies again, is held to zero.
        for (int round = 0; round < 2; round++)
        {
            for (int i = 0; i < 100; i++)
                EffectsManager.GetGeneralEffect(i % 2 == 0 ? "Splash" : "CreepBoltHit")!.Position = new(i % 10 - 5, i / 10 - 5, 0);
            for (int i = 0; i < 60; i++)
                EffectsManager.GetGeneralEffect("towerBolt")!.Find<Projectile>()!.Init(new(new(-5, i % 5), new(5, i % 5)) { Speed = 4 });
            // Starting the effects is kept out of the measurement, which covers only their
            // running.
            host.Run(0.1f);
            long before = GC.GetAllocatedBytesForCurrentThread();
            host.Run(0.1f);
            if (round == 1)
                Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
            // Five seconds let everything end and return to the pool before the next round.
            host.Run(5);
        }
    }
}
