/*
 * Steers a legend in the client while the real battle runs alongside with a delay, and checks that
 * both agree on where it is. Begin sets the legend down, Play holds keys for a time, and Drift
 * tells how far the two are apart. Several tests end with a short Play without keys, so that
 * messages still under way arrive before the last check.
 */
using Quorvale.Battlefield;

namespace Tests;

// The client's prediction of the steered legend must agree with the server's battle.
public sealed class PredictionTests : BattleTest
{
    static readonly Keys[][] ways =
    [
        [Keys.W],
        [Keys.A],
        [Keys.S],
        [Keys.D],
        [Keys.W, Keys.A],
        [Keys.W, Keys.D],
        [Keys.S, Keys.A],
        [Keys.S, Keys.D],
    ];

    static readonly Vector2 lane = new(-12, 0);

    [Theory]
    [InlineData(-30, 3)] // among the buildings
    [InlineData(-4, 20)] // at the cliffs
    public void A_legend_that_runs_into_walls_and_towers_is_never_pulled_back(float x, float y)
    {
        Begin("fighter", new(x, y));
        // The fixed seed repeats the same choices in each run, so a failure can be looked into.
        var random = new Random(1);
        var last = Seen.position;
        Watch = () =>
        {
            // Checked after each frame, so a jump to the server's place fails here even if the
            // walk ends well.
            Assert.InRange(Vector2.Distance(last, Seen.position), 0, 0.1f);
            last = Seen.position;
        };
        // Each stretch lasts from 0.1 to 2.1 seconds. Right of x = -1 only A is held, which leads
        // back to the left.
        for (int i = 0; i < 25; i++)
            Play(0.1f + 2 * random.NextSingle(), Seen.position.X > -1 ? [Keys.A] : ways[random.Next(ways.Length)]);
        Play(0.5f);
        Assert.InRange(Drift, 0, 0.5f);
    }

    [Fact]
    public void Nobody_walks_on_while_rooted()
    {
        Begin("fighter", lane);
        Play(0.5f, Keys.D);
        // Added in the battle only, so the client learns of it late and may walk on a little,
        // hence the 0.7 below. Half a second of the root is left when the next walk begins.
        Real.Effects.Add(EffectKind.Root, 2);
        Play(1.5f, Keys.D);
        Assert.InRange(Drift, 0, 0.7f);
        Play(1.5f, Keys.D);
        Play(0.5f);
        // Rounded to one decimal, a drift below 0.05 counts as none.
        Assert.Equal((0, 0), (Real.Directives.Steering.Corrections, MathF.Round(Drift, 1)));
    }

    [Fact]
    public void A_click_on_a_foe_leads_there_until_the_keys_take_over()
    {
        Begin("fighter", lane);
        Foe.Place = lane + new Vector2(6, 0);
        Play(3);
        UserInterface.instance!.TappedUnit(Game.FindUnit(Foe.Id)!);
        Play(1);
        Assert.NotNull(UserInterface.instance.unitControlEffect.CurrentTarget);
        Play(2);
        Assert.True(Foe.Health < Foe.FullHealth);
        Assert.InRange(Drift, 0, 0.3f);
        // Leads away from the foe and must end the pursuit.
        Play(2, Keys.A);
        Play(1);
        Assert.True(Real.DistanceTo(Foe) > 4);
        Assert.Equal(0, Real.Directives.Steering.Corrections);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.25f)]
    [InlineData(0.3f)] // one of them reaches the battle together with a report of the walk
    public void An_attack_on_the_run_is_not_lost(float seconds)
    {
        Begin("cannonMan", lane);
        Foe.Place = lane + new Vector2(3, 1);
        Play(3);
        Play(seconds, Keys.D);
        // The attack key is down for a single battle step between two stretches of walking.
        Play(Battle.StepTime, Keys.D, Keys.Space);
        Play(1.5f, Keys.D);
        Assert.True(Foe.Health < Foe.FullHealth);
    }

    [Fact]
    public void A_mere_click_on_a_held_spell_works_once_and_ends()
    {
        Begin("healer", lane);
        // Healing shows only if health is missing.
        Real.Harm(300, DamageType.Pure, null);
        float health = Real.Health;
        Host.Press(Hud.instance!.controlInterface!.controlSpellButtons[0].Owner);
        Play(1.6f);
        Assert.InRange(Real.Health - health, 25, 60);
        Assert.False(Real.Effects.Has(EffectKind.HealerChannel));
    }

    [Theory]
    [InlineData("fighter", 2)] // a dash
    [InlineData("cannonMan", 0)] // a leap
    [InlineData("blueNinja", 1)] // a blink
    public void A_spell_in_the_middle_of_a_blow_follows_it_and_the_legend_walks_on_from_where_it_led(string kind, int slot)
    {
        Begin(kind, lane);
        Foe.Place = lane + new Vector2(1.3f, 0);
        Play(3);
        // Stops in the middle of the blow, which the next check makes sure of before the spell is
        // pressed.
        Play(0.15f, Keys.Space);
        Assert.True(Real.IsBusy);
        Host.Press(Hud.instance!.controlInterface!.controlSpellButtons[slot].Owner);
        Play(3, Keys.A);
        Play(0.5f);
        // A running cooldown proves that the spell was cast and not dropped.
        Assert.True(Real.Spells[slot].TimeLeft > 0);
        Assert.Equal((0, 0), (Real.Directives.Steering.Corrections, MathF.Round(Drift, 1)));
    }
}
