/*
 * Puts recording and throwing services into the static slots of Tracker and checks which events
 * get through. Recorder is itself the list of what was sent, so a test compares it directly with
 * the expected lines.
 */
using Quorvale.Analytics;

namespace Tests;

public sealed class TrackerTests : GameTest
{
    sealed class Recorder : List<string>, IAnalyticsService
    {
        /// <summary>
        /// Pairs print as "[name, dagger]"; Trim removes the blank that is left when an event has
        /// no values.
        /// </summary>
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
    public void An_event_is_sent_as_often_as_its_track_type_allows()
    {
        var recorder = new Recorder();
        Tracker.EngineAnalytics = recorder;
        // The default type has no limit, so two are sent. They also use up both "first" types for
        // this event, while "command_lane" gets through once.
        Tracker.Track(Event.command_stance);
        Tracker.Track(Event.command_stance);
        Tracker.Track(Event.command_stance, TrackType.FIRST_EVENT_OF_SESSION);
        Tracker.Track(Event.command_stance, TrackType.FIRST_EVENT_EVER);
        Tracker.Track(Event.command_lane, TrackType.FIRST_EVENT_OF_SESSION);
        Tracker.Track(Event.command_lane, TrackType.FIRST_EVENT_OF_SESSION);
        Assert.Equal(["command_stance", "command_stance", "command_lane"], recorder);
    }

    [Fact]
    public void A_failing_service_does_not_affect_the_others()
    {
        Allow("out of order");
        var recorder = new Recorder();
        // Two services throw on every call, so the third is reached only if each failure is caught
        // by itself and none comes back to the caller.
        Tracker.EngineAnalytics = new Broken();
        Tracker.ProductAnalytics = new Broken();
        Tracker.Attribution = recorder;
        Tracker.Track(Event.command_item_buy, [new("item", 3), new("name", "dagger")]);
        Tracker.Identify("player");
        Assert.Equal(["command_item_buy [name, dagger]"], recorder); // this service gets no numeric values
    }
}
