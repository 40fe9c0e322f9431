namespace Quorvale.Analytics;

// How often an event is sent.
public enum TrackType
{
    EVERY_EVENT,
    FIRST_EVENT_OF_SESSION,
    FIRST_EVENT_EVER,
}
