/*
 * Checks that what the battle reports about spells turns into marks, sounds, tints and status
 * markers on the client, and that these end in time. The theories take legends and spells from the
 * rules, so a new entry is tested without a change here. Show is their common path: it casts,
 * watches and waits until the spell has died down. The other tests drive one battle by hand and
 * compare the server's legend with the unit that Seen returns for it.
 */
using Quorvale.Battlefield;

namespace Tests;

// How the client shows the spells that the server reports.
public sealed class SpellTests : SpellTest
{
    public static TheoryData<string> Legends =>
        [.. Battlefields.Rules.Units.Where(unit => unit.Value.IsChampion == 1).Select(unit => unit.Key)];

    public static TheoryData<string> LegendSpells => [.. Battlefields.Rules.LegendSpells.Keys];

    [Theory]
    [MemberData(nameof(Legends))]
    public void All_spells_of_a_legend_can_be_seen_and_heard(string legend)
    {
        Begin(legend);
        // The spells follow each other in one battle, so Show has to leave it quiet for the next.
        foreach (var spell in Caster.Spells)
            Show(spell);
    }

    [Theory]
    [MemberData(nameof(LegendSpells))]
    public void The_spells_that_any_legend_may_choose_can_be_seen_and_heard(string spell)
    {
        Begin("giant", spell);
        Show(Caster.LegendSpell!);
    }

    void Show(Quorvale.Battlefield.Spell spell)
    {
        Cast(spell);
        Run(0.1f);
        // Instant spells have no cast mark to look for.
        if (spell.Rules.CastTime > 0)
            Assert.Single(All<CastMark>());
        HashSet<string?> sounds = [];
        // Sounds may come and go, so their names are gathered every 0.1 s until 1.5 s after the
        // cast time. One look at the end could miss some.
        for (float end = Battle.Time + spell.Rules.CastTime + 1.5f; Battle.Time < end; Run(0.1f))
            sounds.UnionWith(All<UnitSoundEffect>().Select(effect => effect.soundEffectName));
        Assert.All(
            sounds,
            sound => Assert.True(Seen(Caster).assetCache!.sounds.Pick(sound) != null, $"No sound {sound} in client/content/sound")
        );
        Run(4);
    }

    [Fact]
    public void A_stun_removes_the_cast_mark_and_cancels_the_spell()
    {
        Begin("giant");
        Cast(Caster.Spells[2]);
        Run(0.2f);
        Assert.Equal(Caster.Place.X, Assert.Single(All<CastMark>()).Owner.X, 0.1f);
        // The stun comes 0.2 s into the cast. The mark must go, and a second later the spell's own
        // sound must not be playing.
        Caster.Effects.Add(EffectKind.Stun, 2);
        Run(0.4f);
        Assert.Empty(All<CastMark>());
        Run(1);
        Assert.DoesNotContain(All<UnitSoundEffect>(), effect => effect.soundEffectName == "earthquake");
    }

    [Fact]
    public void A_charge_pushes_aside_whom_it_passes_and_hits_as_hard_as_its_tip_says()
    {
        Begin("fighter");
        var charge = Caster.Spells[2];
        string[] tip = Seen(Caster).spells[2].Describe().Split('\n');
        // The expected number is worked out from the server's rules and rounded to a whole. Since
        // the tip is split into lines, the entire line has to match.
        Assert.Contains($"{charge.Rules.DamageStrength.Of(Caster.AsCaster):0} damage to all foes on the way", tip);
        Assert.Contains("Drag to aim", tip);
        var before = Foe.Place;
        Cast(charge);
        Run(1);
        // Foe and caster start at the same height, so a change in Y can only come from being
        // pushed aside.
        Assert.True(MathF.Abs(Foe.Place.Y - before.Y) > 0.6f);
        Assert.Equal(Foe.Place.Y, Seen(Foe).position.Y, 0.1f);
        Assert.True(Foe.Effects.Has(EffectKind.Slow));
    }

    [Fact]
    public void Commander_spells_come_from_their_core()
    {
        Begin("fighter");
        foreach (string spell in new[] { "meteor", "healingRain" })
            Battle.Listener!.OnAreaEffect(Battle.Sides[1].Core, spell, Foe.Place, 3, 2);
        Run(0.2f);
        var sounds = game.units[Battle.Sides[1].Core.Id].assetCache!.sounds;
        Assert.All(All<UnitSoundEffect>(), effect => Assert.NotNull(sounds.Pick(effect.soundEffectName)));
        Assert.Equal(2, All<SideTint>().Count);
        Assert.All(All<SideTint>(), tint => Assert.Equal(SideTint.Enemy, tint.clouds[0].Alive[0].Color));
    }

    [Fact]
    public void Lasting_spells_allocate_nothing()
    {
        Begin("treeEnt");
        // All last 20 s, as do the statuses below, so none ends while memory is measured.
        foreach (string spell in new[] { "ironRain", "ringOfFire", "mendingCircle", "bloom", "totem", "wispSwarm" })
            Battle.Listener!.OnAreaEffect(Caster, spell, Foe.Place, 3, 20);
        foreach (var effect in Enum.GetValues<EffectKind>())
            Foe.Effects.Add(effect, 20, 5, Caster);
        Run(2);
        // Guards against measuring an empty scene.
        Assert.True(All<ScaleEffect>().Count > 10);
        foreach (var unit in game.units.Values)
        {
            unit.Enabled = false; // a new animation may allocate
            unit.skeletalAnimation?.Enabled = false;
        }
        // One frame lets the switched-off animations settle before the count is read. Only client
        // frames are measured, since the battle no longer steps.
        host.Frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        host.Run(0.3f);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void Status_markers_end_with_the_status_or_the_unit()
    {
        Begin("fighter");
        Cast(Caster.Spells[0]);
        Run(0.9f);
        Assert.Single(All<ScaleEffect>()); // stars round its head
        // 3.1 s after the cast the status has run out by itself. The second round ends it by
        // killing the foe instead.
        Run(2.2f);
        Assert.Empty(All<ScaleEffect>());
        Cast(Caster.Spells[0]);
        Run(0.9f);
        Foe.Harm(100000, DamageType.Pure, Caster);
        Run(1.2f);
        Assert.Empty(All<ScaleEffect>());
        Assert.Empty(Effect.effectMap);
    }
}
