/*
 * Puts single units through attacks, spells, status effects and regeneration, and checks what the
 * player would then see. Create makes the unit, direct calls or messages through Say and Walk set
 * it going, and host.Run lets game time pass before the asserts. The order is therefore part of
 * each test: the run times are chosen to stop just before or after a limit.
 */
namespace Tests;

public sealed class FightTests : UnitTest
{
    [Fact]
    public void A_blow_takes_the_servers_time_and_ends_in_standing()
    {
        var unit = Create("fighter", 1, 0);
        // Each round lasts 0.85 seconds against a blow of 0.8, so the first check falls 0.05
        // before its end and the second 0.05 after it.
        for (int blow = 0; blow < 12; blow++)
        {
            unit.Attack(0.8f, -1);
            host.Run(0.75f);
            Assert.True(unit.IsInAttackAnimation());
            host.Run(0.1f);
            Assert.Equal("Stand", unit.GetCurrentAnimationName()); // it has no time for anything else
        }
    }

    // When a unit stops to attack, the server sends its position right after the attack.
    [Theory]
    [InlineData(0f, 0f, "BasicAttack")]
    [InlineData(-0.4f, 0f, "BasicAttack")]
    [InlineData(1f, 0.5f, "Run")]
    public void Only_a_walk_cuts_a_blow_short(float x, float seconds, string animation)
    {
        var unit = Create("creepMelee", 1, 0);
        unit.UpdateDirectionFacing(1, force: true);
        unit.Attack(1, -1);
        // The blow lasts a second and is looked at after 0.4. Goals with zero seconds are mere
        // positions and leave it alone, even 0.4 to the left; the walk of half a second is still
        // under way.
        Walk(unit, x, seconds);
        host.Run(0.4f);
        Assert.Equal((animation, 1), (Animation(unit), unit.DirectionFacing));
    }

    [Fact]
    public void Walking_ends_a_spell_animation_only_when_most_of_it_was_shown()
    {
        var unit = Create("fighter", 1, 0);
        unit.CastSpell(0);
        float duration = unit.skeletalAnimation!.Skeleton.Current(0)!.AnimationEnd;
        // The first walk comes at 0.3 of the animation and must not cut it, the second at 0.6 and
        // must.
        host.Run(0.3f * duration);
        Walk(unit, 5, 2);
        Assert.Equal("Spell", Animation(unit));
        host.Run(0.3f * duration);
        Walk(unit, 5, 2);
        Assert.Equal("Run", Animation(unit));
    }

    // A unit has eight slots for effects. Unknown ids and entries beyond the eighth must not disturb the others.
    [Fact]
    public void Status_effects_run_out_or_end_when_the_server_no_longer_names_them()
    {
        Expect("No status effect 999");
        Expect("More than 8 status effects");
        var unit = Create("fighter", 1, 0);
        // The second (1, 1) is the ninth entry and (4, 1) fills the places up to the eighth. The
        // stun has 0 seconds, which means no end of its own, so it outlasts the 2.1 seconds that
        // finish the slow.
        Say("effects", Effects((1, 2), (2, 0), (999, 5), (3, 1), (4, 1), (4, 1), (4, 1), (4, 1), (1, 1), (999, 1)));
        Assert.True(unit.HasStatusEffect("slow") && unit.HasStatusEffect("stun") && unit.HasStatusEffect("root"));
        host.Run(2.1f);
        Assert.Equal((false, true), (unit.HasStatusEffect("slow"), unit.HasStatusEffect("stun")));
        Say("effects", Effects());
        Assert.False(unit.HasStatusEffect("stun"));
    }

    static Fields Effects(params (int Id, float Seconds)[] effects)
    {
        var list = new FieldList();
        foreach (var (id, seconds) in effects)
            list.Add(new Fields().Put("id", id).Put("d", seconds).Put("t", 0f));
        return new Fields().Put("id", 1).Put("e", list);
    }

    [Fact]
    public void Health_and_mana_regenerate_between_two_updates_from_the_server()
    {
        var unit = Create("fighter", 1, 0);
        Say("s", new Fields().Put("id", 1).Put("h", 100).Put("m", 20).Put("mm", 50).Put("mr", 5f));
        // After 5 seconds health is 60 + 5 * 4 = 80 and mana 20 + 5 * 5 = 45. After 15 the sums
        // would be 120 and 95, so both stop at their maximum.
        Say("u", new Fields().Put("id", 1).Put("h", 60f).Put("r", 4f));
        host.Run(5);
        Assert.Equal((80, 45), (unit.health, unit.mana), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 3 && MathF.Abs(a.Item2 - b.Item2) < 1);
        host.Run(10);
        Assert.Equal((100, 50), (unit.health, unit.mana));
    }
}
