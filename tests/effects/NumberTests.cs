/*
 * Takes floating texts for damage, healing and gold from the effects manager and checks their
 * wording, size, spacing and end. A test fetches a copy by name, fills it with init, and reads its
 * text block, running frames only where time matters. The copies are pooled, so init has to set
 * whatever an earlier use may have changed.
 */
namespace Tests;

public sealed class NumberTests : EffectTest
{
    static HealthTick Tick() => EffectsManager.GetGeneralEffect("HealthTick")!.Find<HealthTick>()!;

    /// <summary>
    /// The size follows the share and not the amount: 1,234 with a share of 0 stays at 25 points,
    /// while 150 with a share of 0.25 gets 34, or 39 as a critical hit.
    /// </summary>
    [Theory]
    [InlineData(1234, HealthTick.DisplayType.AttackDamage, false, 0, "1,234", 25)]
    [InlineData(0, HealthTick.DisplayType.MagicDamage, false, 0, "0", 25)]
    [InlineData(50, HealthTick.DisplayType.Healing, false, 0, "+50", 25)]
    [InlineData(150, HealthTick.DisplayType.AttackDamage, false, 0.25f, "150", 34)]
    [InlineData(150, HealthTick.DisplayType.AttackDamage, true, 0.25f, "150", 39)]
    [InlineData(900, HealthTick.DisplayType.TrueDamage, true, 0.6f, "900", 55)]
    public void The_harder_the_blow_the_larger_its_number(
        int amount,
        HealthTick.DisplayType type,
        bool isCrit,
        float share,
        string text,
        int points
    )
    {
        var tick = Tick();
        tick.init(1, default, amount, type, isCrit, share);
        Assert.Equal((text, points * FloatingText.PointSize), (tick.text.Block.Text, tick.text.Block.Size));
        tick.init(0, default, "Level Up!", HealthTick.DisplayType.Exp); // the copy is used again, and must not stay large
        Assert.Equal(25 * FloatingText.PointSize, tick.text.Block.Size);
    }

    [Fact]
    public void Numbers_of_one_moment_stand_apart()
    {
        var heights = new List<float>();
        for (int i = 0; i < 5; i++)
        {
            var tick = Tick();
            tick.init(1, new(3, 1, 0), 10 + i, HealthTick.DisplayType.AttackDamage, false, 0);
            heights.Add(tick.Owner.Y);
        }
        float letters = 25 * FloatingText.PointSize;
        // All five start at one point, and each must stand above the one before: by nearly a
        // letter's height at least, so that they can be read, and by two at most, so that they
        // stay together.
        Assert.All(heights.Zip(heights.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 0.97f * letters, 2 * letters));
    }

    [Fact]
    public void Bonus_gold_is_counted_over_to_the_last_coin()
    {
        var gold = EffectsManager.GetGeneralEffect("Gold Text")!.Find<GoldTick>()!;
        gold.init(0, default, 1200, isLastHit: true, bonusAmount: 30);
        Assert.Equal(("+1,200", "+30"), (gold.text.Block.Text, gold.bonusText.Block.Text));
        // 70 frames of 1/30 second make about 2.3 seconds. However the count is split among them,
        // it must end on exactly 1,200 + 30.
        for (int i = 0; i < 70; i++)
            host.Frame(1 / 30f);
        Assert.Equal("+1,230", gold.text.Block.Text);
        Assert.False(gold.bonusText.Owner.Active);
        host.Run(3);
        Assert.True(gold.IsDestroyed);
    }
}
