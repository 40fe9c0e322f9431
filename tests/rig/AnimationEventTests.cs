/*
 * Checks when a skeleton raises its events and completions. Listen notes both in one list, heard,
 * so that their order can be compared too; xUnit makes a new instance for each case, so the list
 * starts empty. The animations last one second, and the last event of beat lies on its very end,
 * where a loop begins again.
 */
namespace Tests;

public class AnimationEventTests
{
    static readonly string beat = Beat("beat", (1, "end"), (0, "start"), (0.4, "mid")),
        still = Beat("still", (0, "still"));

    readonly List<string> heard = [];

    static string Beat(string name, params (double Time, string Name)[] events) =>
        Puppet.Animation(name, 1, true, $""" "events": [{string.Join(",", events.Select(Event))}] """);

    /// <summary>
    /// The invariant culture keeps 0.4 from being written as 0,4, which would break the JSON.
    /// </summary>
    static string Event((double Time, string Name) one) =>
        FormattableString.Invariant($$"""{ "t": {{one.Time}}, "name": "{{one.Name}}" }""");

    Skeleton Listen()
    {
        var figure = Puppet.With(beat, still);
        figure.EventReached += heard.Add;
        figure.Completed += entry => heard.Add($"{entry.Name} over");
        return figure;
    }

    [Theory]
    [InlineData(0.001f)]
    [InlineData(1 / 60f)]
    [InlineData(0.1f)]
    [InlineData(0.2f)]
    [InlineData(0.3f)]
    [InlineData(2.5f)]
    public void Each_event_comes_once_a_round_at_any_frame_rate(float step)
    {
        var figure = Listen();
        figure.Set(0, "beat", loops: true);
        figure.Advance(0);
        Assert.Equal(["start"], heard);
        // A step of 0.3 gives 8 advances, to 2.4, just where the third "mid" lies; a step of 2.5
        // crosses both ends at once.
        for (int i = 0; i < (int)(2.5f / step); i++)
            figure.Advance(step);
        Assert.Equal(["start", "mid", "end", "beat over", "start", "mid", "end", "beat over", "start", "mid"], heard.Take(10));
        Assert.True(heard.Count <= 10);
    }

    /// <summary>
    /// At 1e30 one frame covers 1e29 rounds, too many to raise one by one.
    /// </summary>
    [Theory]
    [InlineData(1e30f)]
    [InlineData(-1e30f)]
    [InlineData(float.NaN)]
    public void An_impossible_pace_raises_no_endless_events(float pace)
    {
        var figure = Listen();
        figure.Set(0, "beat", loops: true)!.TimeScale = pace;
        for (int i = 0; i < 10; i++)
            figure.Advance(0.1f);
        Assert.InRange(heard.Count, 1, 500);
    }

    [Fact]
    public void What_is_cut_off_or_skipped_stays_silent()
    {
        var figure = Listen();
        // "start" lies before 0.2 and stays silent. The delay of 0.9 cuts "beat" off before its
        // end at 1, so "end" and "beat over" aren't heard either.
        figure.Set(0, "beat", loops: false)!.Time = 0.2;
        figure.Queue(0, "still", loops: false, delay: 0.9f);
        figure.Advance(1.5f);
        Assert.Equal(["mid", "still"], heard);
        figure.Advance(1);
        Assert.Equal(["mid", "still", "still over"], heard);
    }

    [Fact]
    public void A_handler_may_change_the_figure()
    {
        var figure = Listen();
        // Listen subscribed first, so "mid" is noted before this handler swaps the animation in
        // the middle of Advance.
        figure.EventReached += name =>
        {
            if (name != "mid")
                return;
            figure.Set(0, "still", loops: true);
            figure.Advance(0);
        };
        figure.Set(0, "beat", loops: true);
        figure.Advance(0.5f);
        Assert.Equal(["start", "mid", "still"], heard);
    }
}
