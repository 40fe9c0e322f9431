/*
 * Checks the texts of durations and the numbers of attribute levels, without a game or a server.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class TrainingTextTests
{
    /// <summary>
    /// Smaller parts are cut off, not rounded: 27 h 20 min gives 1d 3h.
    /// </summary>
    [Theory]
    [InlineData(27 * 3600 + 20 * 60, "1d 3h")]
    [InlineData(2 * 3600 + 5 * 60 + 9, "2h 5m")]
    [InlineData(60, "1m 0s")]
    [InlineData(0.9, "0s")]
    [InlineData(-5, "-5s")]
    public void A_duration_has_its_two_largest_parts(double seconds, string text) =>
        Assert.Equal(text, TrainingDisplay.FormatTimeSpan(TimeSpan.FromSeconds(seconds)));

    [Fact]
    public void No_level_is_lost_to_rounding()
    {
        // Climbs by Next from level 0, so an error in adding hundredths would pile up and show.
        var level = new AttributeLevel(0.01);
        for (int number = 0; number <= 100; number++, level = level.Next)
            Assert.Equal((number, number, number + 1, 100 * (number + 1)), (level.Shown, level.Before, level.After, level.CoinCost));
    }
}
