namespace Quorvale.Desktop;

// Every frame of a whole match, from the first sight of the battlefield on. First uses are slow, so it needs a process of its own.
static class MatchFrames
{
    public static (FrameTimes Times, ScreenMoments Moments) Measure()
    {
        var match = new FollowedMatch();
        var times = new FrameTimes();
        var moments = new ScreenMoments();
        while (!match.IsOver)
        {
            match.AddFrame(times);
            moments.Look();
        }
        return (times, moments);
    }
}
