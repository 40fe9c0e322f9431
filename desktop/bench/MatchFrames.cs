namespace Quorvale.Desktop;

// Every frame of a whole match, from the first sight of the battlefield on. It needs a process of its own, in which all is used first.
static class MatchFrames
{
    public static FrameTimes Measure()
    {
        var match = new FollowedMatch();
        var times = new FrameTimes();
        while (!match.IsOver)
            match.AddFrame(times);
        return times;
    }
}
