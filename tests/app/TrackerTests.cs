using Quorvale.Analytics;

namespace Tests;

public sealed class TrackerTests
{
    sealed class Diary : List<string>, IAnalyticsService
    {
        public void Send(string name, Dictionary<string, object?> values) => Add($"{name} {string.Join(' ', values)}".Trim());

        public void SetPlayer(string key) { }

        public void SetName(string name) { }
    }

    sealed class Broken : IAnalyticsService
    {
        public void Send(string name, Dictionary<string, object?> values) => throw new InvalidOperationException("out of order");

        public void SetPlayer(string key) => throw new InvalidOperationException("out of order");

        public void SetName(string name) => throw new InvalidOperationException("out of order");
    }

    public TrackerTests() => FreshGame.Start();

    [Fact]
    public void An_event_leaves_as_often_as_it_may()
    {
        var diary = new Diary();
        Tracker.EngineAnalytics = diary;
        Tracker.Track(Event.command_stance);
        Tracker.Track(Event.command_stance);
        Tracker.Track(Event.command_stance, TrackType.FIRST_EVENT_OF_SESSION);
        Tracker.Track(Event.command_stance, TrackType.FIRST_EVENT_EVER);
        Tracker.Track(Event.command_lane, TrackType.FIRST_EVENT_OF_SESSION);
        Tracker.Track(Event.command_lane, TrackType.FIRST_EVENT_OF_SESSION);
        Assert.Equal(["command_stance", "command_stance", "command_lane"], diary);
    }

    [Fact]
    public void A_service_out_of_order_takes_nothing_from_the_others()
    {
        var diary = new Diary();
        (Tracker.EngineAnalytics, Tracker.ProductAnalytics, Tracker.Attribution) = (new Broken(), new Broken(), diary);
        Tracker.Track(Event.command_item_buy, [new("item", 3), new("name", "dagger")]);
        Tracker.Identify("player");
        Assert.Equal(["command_item_buy [name, dagger]"], diary); // numbers are nothing for it
    }
}
