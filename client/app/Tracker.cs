/*
 * Decides whether an event is due, records it and writes it to the log. One record is a set in
 * memory that lasts for the run; the other is a stored preference that outlives it. `SentEvent`
 * updates both.
 */
namespace Quorvale.Analytics;

/// Reports what the player does. Nothing in the game depends on it.
public static class Tracker
{
    static readonly HashSet<Event> eventsSentThisSession = [];

    public static void Track(Event e, TrackType type = TrackType.EVERY_EVENT)
    {
        // Each limit is paired with its own record; `EVERY_EVENT` matches neither side and passes.
        if (type == TrackType.FIRST_EVENT_OF_SESSION && HasSentEventThisSession(e) || type == TrackType.FIRST_EVENT_EVER && HasSentEventEver(e))
            return;
        SentEvent(e);
        Log.Debug($"Event {e}");
    }

    public static bool HasSentEventThisSession(Event e) => eventsSentThisSession.Contains(e);

    public static bool HasSentEventEver(Event e) => Preferences.GetInt(SentEver(e)) == 1;

    public static void SentEvent(Event e)
    {
        eventsSentThisSession.Add(e);
        // Spares a preferences write when the flag is stored already.
        if (HasSentEventEver(e))
            return;
        Preferences.Set(SentEver(e), 1);
        Preferences.Save();
    }

    /// <summary>
    /// Contains the event's name, so a renamed event counts as never sent.
    /// </summary>
    static string SentEver(Event e) => $"analytics_sent_ever_{e}";
}
