namespace Quorvale.Analytics;

// The default analytics service: it writes events to the log.
sealed class EventLog : IAnalyticsService
{
    public void Send(string name, Dictionary<string, object?> values) => Log.Debug($"Event {name} {string.Join(", ", values)}");

    public void SetPlayer(string key) { }

    public void SetName(string name) { }
}
