/*
 * Checks what the sword costs a legend that already carries some of its parts.
 */
namespace Tests;

public sealed class PriceTests
{
    const int Iron = 1,
        Blade = 2,
        Hilt = 3,
        Ring = 5;

    public PriceTests() => Tuner.Load(HudTest.Tables);

    /// <summary>
    /// The sword needs two blades, so a third saves nothing: 1000 - 2 * 300 = 400. Iron at 100.9
    /// counts as 100, but only while a blade is missing.
    /// </summary>
    [Theory]
    [InlineData(1000)]
    [InlineData(1000, Ring)]
    [InlineData(875, Hilt, Hilt)]
    [InlineData(700, Blade)]
    [InlineData(400, Blade, Blade, Blade)]
    [InlineData(900, Iron)] // counts towards a missing blade; fractions of gold are dropped
    [InlineData(600, Blade, Iron)]
    [InlineData(275, Iron, Blade, Hilt, Blade)]
    public void Each_owned_part_is_taken_off_the_price_once(int price, params int[] owned) =>
        Assert.Equal(price, Shop.ReducedCostBasedOnOwnedItems("sword", owned));
}
