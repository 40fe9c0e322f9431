namespace Quorvale.Analytics;

// A service that receives analytics events.
public interface IAnalyticsService
{
    void Send(string name, Dictionary<string, object?> values);

    void SetPlayer(string key);

    void SetName(string name);
}
