namespace Quorvale.Analytics;

// Reports when the game starts, pauses and quits.
public sealed class AppLifecycleAnalytics : SingleComponent<AppLifecycleAnalytics>
{
    bool currentPauseStatus;

    protected override void Created()
    {
        if (!TryRegister())
        {
            Owner.DestroyNow();
            return;
        }
        Owner.KeepOverScenes();
        Tracker.Track(Event.awake);
    }

    protected override void Paused(bool paused)
    {
        if (currentPauseStatus == paused)
            return;
        currentPauseStatus = paused;
        Tracker.Track(paused ? Event.pause : Event.unpause);
    }

    protected override void Quitting() => Tracker.Track(Event.quit);
}
