/*
 * Turns lifecycle callbacks into tracked events. The first instance registers and is kept over
 * scene changes; a later one destroys itself on creation.
 */
namespace Quorvale.Analytics;

// Reports when the game starts, pauses and quits.
public sealed class AppLifecycleAnalytics : SingleComponent<AppLifecycleAnalytics>
{
    bool currentPauseStatus;

    protected override void Created()
    {
        // Comes before the tracking, so that a duplicate does not report `awake` again.
        if (!TryRegister())
        {
            Owner.DestroyNow();
            return;
        }
        Owner.KeepOverScenes();
        Log.Debug("Application awake");
        Tracker.Track(Event.awake);
    }

    protected override void Paused(bool paused)
    {
        // Drops repeated callbacks with an unchanged state. The field starts as false, so a first
        // call with false sends no `unpause`.
        if (currentPauseStatus == paused)
            return;
        currentPauseStatus = paused;
        Log.Debug(paused ? "Application paused" : "Application unpaused");
        Tracker.Track(paused ? Event.pause : Event.unpause);
    }

    protected override void Quitting()
    {
        Log.Debug("Application quit");
        Tracker.Track(Event.quit);
    }
}
