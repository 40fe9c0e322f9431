namespace Tests;

public sealed class PriceTests
{
    const int Iron = 1,
        Blade = 2,
        Hilt = 3,
        Ring = 5;

    public PriceTests() => Tuner.Load(HudTest.Tables);

    [Theory]
    [InlineData(1000)]
    [InlineData(1000, Ring)]
    [InlineData(875, Hilt, Hilt)]
    [InlineData(700, Blade)]
    [InlineData(400, Blade, Blade, Blade)]
    [InlineData(900, Iron)] // in a blade that is still to be made; fractions of the gold don't count
    [InlineData(600, Blade, Iron)]
    [InlineData(275, Iron, Blade, Hilt, Blade)]
    public void What_the_legend_has_of_an_item_is_taken_off_its_price_once(int price, params int[] owned) =>
        Assert.Equal(price, Shop.ReducedCostBasedOnOwnedItems("sword", owned));
}
