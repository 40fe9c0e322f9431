namespace Quorvale.Analytics;

// Reports what the player does. Nothing in the game depends on it, and no failure of a service reaches the game.
public static class Tracker
{
    // The share of installations that the product's analysts hear of.
    const float SampledShare = 1;
    const string Fraction = "analytics_fraction";

    static readonly HashSet<Event> eventsSentThisSession = [];

    // Services that the platform lacks are absent.
    public static IAnalyticsService? EngineAnalytics { get; set; } = new EventLog();
    public static IAnalyticsService? ProductAnalytics { get; set; }

    // Tells which advertisement a player came from; it takes texts only.
    public static IAnalyticsService? Attribution { get; set; }

    public static void Track(Event e, TrackType type = TrackType.EVERY_EVENT) => Track(e, [], type);

    // Once a run.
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
        Tell(EngineAnalytics, service => service.Send(name, Parameter.PrepareEngineParameters(parameters)));
        Tell(SampledAnalytics, service => service.Send(name, Parameter.PrepareProductAnalyticsParameters(parameters)));
        Tell(Attribution, service => service.Send(name, Parameter.PrepareAttributionParameters(parameters)));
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
        Tell(Attribution, service => service.SetPlayer(playerKey));
        Tell(EngineAnalytics, service => service.SetPlayer(playerKey));
    }

    public static void SetUsername(string? name)
    {
        if (name != null)
            Tell(SampledAnalytics, service => service.SetName(name));
    }

    // An installation draws its number once, so that it stays in the sample or out of it.
    public static bool CanSendProductAnalyticsEvent()
    {
        if (!Preferences.Has(Fraction))
            Preferences.Set(Fraction, Random.Shared.NextSingle());
        return Preferences.GetFloat(Fraction) < SampledShare;
    }

    static IAnalyticsService? SampledAnalytics => ProductAnalytics != null && CanSendProductAnalyticsEvent() ? ProductAnalytics : null;

    static void Tell(IAnalyticsService? service, Action<IAnalyticsService> say)
    {
        try
        {
            if (service != null)
                say(service);
        }
        catch (Exception error)
        {
            Log.Error($"An analytics service failed: {error.Message}");
        }
    }

    static string SentEver(Event e) => $"analytics_sent_ever_{e}";
}
