namespace Quorvale.Analytics;

// Reports when the game starts, rests and ends.
public sealed class AppLifecycleAnalytics : Component
{
    public static AppLifecycleAnalytics? instance;

    bool currentPauseStatus;

    protected override void Created()
    {
        if (instance.Exists())
        {
            Owner.DestroyNow();
            return;
        }
        instance = this;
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
