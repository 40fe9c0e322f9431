/*
 * Checks how trained attributes turn into stat gains, level labels and bars. The host is a field,
 * so the game has started before the constructor's body loads a tiny table with two attributes,
 * against which all expected numbers are reckoned.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class StatTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    public StatTests() =>
        Tuner.Load(
            """
            {"attributes": {"armor": {"name": "Armour", "stats": {"armor": 2, "health": 1}}, "health": {"stats": {"health": 3, "speed": 1}}},
             "stats": {"armor": {"decimalPlaces": 2}, "speed": {"isTrainedByPercentage": true}}}
            """
        );

    [Theory]
    [InlineData("armor", "+12.346")]
    [InlineData("health", "+12.3")]
    [InlineData("speed", "+12.3%")]
    public void A_gain_is_written_as_its_stat_asks(string stat, string expected)
    {
        var text = new Label();
        // With decimalPlaces 2 the gain shows three decimals, without it one; a stat trained by
        // percentage gets the sign as well.
        StatFromAttributesCard.FormatStatText(text, stat, 12.3456f);
        Assert.Equal(expected, text.Text);
    }

    [Fact]
    public void Only_trained_attributes_add_to_the_stats()
    {
        var legend = new Champion { Stats = [new() { Name = "armor", Current = 0.25 }, new() { Name = "health", Current = 0.01 }] };
        // Armour at 0.25 counts as 25 points: 25 × 2 armour and 25 × 1 health. Health at 0.01 is
        // untrained and adds nothing, yet speed is still listed, with 0.
        Assert.Equal([new("armor", 50), new("health", 25), new("speed", 0)], StatsFromAttributesPanel.DetermineStats(legend).ToArray());
    }

    [Theory]
    [InlineData(0, "-1", 0)]
    [InlineData(0.01, "0", 0.1)]
    [InlineData(0.29, "28", 0.29)]
    [InlineData(1, "99", 1)]
    public void A_bar_grows_to_its_attribute_and_stays_there_when_nothing_has_changed(double current, string level, double share)
    {
        var card = StatCard.Create().Find<StatCard>()!;
        new SceneObject("Canvas") { new Canvas(), card.Owner }.Spawn();
        card.Load(new(), new() { Name = "armor", Current = current });
        host.Run(4);
        card.Load(new(), new() { Name = "armor", Current = current });
        // Read straight after the second load, so a bar that started again from nothing would be
        // caught. The level is 100 times the value less one: 0.29 gives 28. A value of 0.01 still
        // fills a tenth of the bar.
        Assert.EndsWith($"</size> {level}", card.current.Text);
        Assert.Equal(share, card.bar.Owner.Size.X / card.bar.Owner.Parent!.Size.X, precision: 2);
    }
}
