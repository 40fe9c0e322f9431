namespace Quorvale.Analytics;

// Reports what the player does. Nothing in the game depends on it, and exceptions from services are only logged.
public static class Tracker
{
    // The fraction of installations that send product analytics.
    const float SampledShare = 1;
    const string Fraction = "analytics_fraction";

    static readonly HashSet<Event> eventsSentThisSession = [];

    // A service that the platform lacks is null.
    public static IAnalyticsService? EngineAnalytics { get; set; } = new EventLog();
    public static IAnalyticsService? ProductAnalytics { get; set; }

    // Finds out which advertisement a player came from; it accepts string values only.
    public static IAnalyticsService? Attribution { get; set; }

    public static void Track(Event e, TrackType type = TrackType.EVERY_EVENT) => Track(e, [], type);

    // Sends the event at most once a run.
    public static void TrackOnce(Event e) => Track(e, TrackType.FIRST_EVENT_OF_SESSION);

    public static void Track(Event e, Parameter parameter) => Track(e, [parameter]);

    public static void Track(Event e, Parameter[] parameters, TrackType type = TrackType.EVERY_EVENT)
    {
        if (type == TrackType.FIRST_EVENT_EVER ? HasSentEventEver(e) : type != TrackType.EVERY_EVENT && HasSentEventThisSession(e))
            return;
        SentEvent(e);
        Send(e.ToString(), parameters);
    }

    static void Send(string name, Parameter[] parameters)
    {
        CallSafely(EngineAnalytics, service => service.Send(name, Parameter.PrepareEngineParameters(parameters)));
        CallSafely(SampledAnalytics, service => service.Send(name, Parameter.PrepareProductAnalyticsParameters(parameters)));
        CallSafely(Attribution, service => service.Send(name, Parameter.PrepareAttributionParameters(parameters)));
    }

    public static bool HasSentEventThisSession(Event e) => eventsSentThisSession.Contains(e);

    public static bool HasSentEventEver(Event e) => Preferences.GetInt(SentEver(e)) == 1;

    public static void SentEvent(Event e)
    {
        eventsSentThisSession.Add(e);
        if (HasSentEventEver(e))
            return;
        Preferences.Set(SentEver(e), 1);
        Preferences.Save();
    }

    public static void Identify(string? playerKey)
    {
        if (playerKey == null)
            return;
        CallSafely(Attribution, service => service.SetPlayer(playerKey));
        CallSafely(EngineAnalytics, service => service.SetPlayer(playerKey));
    }

    public static void SetUsername(string? name)
    {
        if (name != null)
            CallSafely(SampledAnalytics, service => service.SetName(name));
    }

    // The random number is stored, so that an installation stays in or out of the sample.
    public static bool CanSendProductAnalyticsEvent()
    {
        if (!Preferences.Has(Fraction))
            Preferences.Set(Fraction, Dice.Share);
        return Preferences.GetFloat(Fraction) < SampledShare;
    }

    static IAnalyticsService? SampledAnalytics => ProductAnalytics != null && CanSendProductAnalyticsEvent() ? ProductAnalytics : null;

    static void CallSafely(IAnalyticsService? service, Action<IAnalyticsService> call)
    {
        try
        {
            if (service != null)
                call(service);
        }
        catch (Exception error)
        {
            Log.Error($"An analytics service failed: {error.Message}");
        }
    }

    static string SentEver(Event e) => $"analytics_sent_ever_{e}";
}
