namespace Quorvale.Analytics;

// Someone who counts what players do.
public interface IAnalyticsService
{
    void Send(string name, Dictionary<string, object?> values);

    void SetPlayer(string key);

    void SetName(string name);
}
