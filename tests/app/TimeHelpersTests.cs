/*
 * Checks how TimeHelpers words dates and spans, with the clock set to noon UTC.
 */
namespace Tests;

public class TimeHelpersTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start(utc: new(2030, 1, 10, 12, 0, 0, DateTimeKind.Utc));

    /// <summary>
    /// Units are cut, not rounded: 25 hours are "1 days", two and a half are "2 hours". A future
    /// date counts as now.
    /// </summary>
    [Theory]
    [InlineData("2030-01-09T11:00:00Z", "1 days ago")]
    [InlineData("2030-01-10T09:30:00Z", "2 hours ago")]
    [InlineData("2030-01-10T11:59:01Z", "Just now")]
    [InlineData("2030-01-11T12:00:00Z", "Just now")]
    [InlineData("yesterday", "")]
    [InlineData(null, "")]
    public void A_date_is_told_by_how_long_ago_it_was(string? date, string text)
    {
        Allow("\"yesterday\" is no date");
        Assert.Equal(text, TimeHelpers.TimeAgo(date));
    }

    /// <summary>
    /// Zero hours are left out, and 26 do not turn into days.
    /// </summary>
    [Theory]
    [InlineData("2030-01-10T00:05:09Z", "05:09")]
    [InlineData("2030-01-10T01:05:09Z", "1:05:09")]
    [InlineData("2030-01-11T02:00:00Z", "26:00:00")]
    [InlineData(null, "")]
    public void A_span_counts_all_its_hours(string? end, string text) =>
        Assert.Equal(text, TimeHelpers.TimeDifference("2030-01-10T00:00:00Z", end));
}
