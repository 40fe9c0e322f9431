/*
 * Drives a client without a network: the tests put answers straight into its queue of events and
 * take its pings from what it wants to send. Time advances in frames of a hundredth of a second,
 * so the delay of an answer is known and can be compared with the reported milliseconds.
 */
namespace Tests;

// The connection's measured lag, against a server that answers when the test says so.
public sealed class LagTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();
    readonly RealtimeClient client = new();
    readonly List<int> told = [];

    public LagTests()
    {
        client.Lag += told.Add;
        client.Enqueue(".room", new Fields().Put("room", "match").Put("player", 1));
        client.WatchLag(2);
        Run(0.01f);
    }

    // Lets this time pass between a ping and its answer, then waits until the next ping is due.
    void Answer(float after)
    {
        int id = 0;
        for (int frames = 0; id == 0 && frames < 300; frames++)
        {
            Run(0.01f);
            // Takes out all that was sent. A frame without an id reads as 0, and so the search
            // goes on.
            while (client.Sent.TryRead(out byte[]? sent))
                id = Frame.Read(sent.AsSpan(Frame.HeadSize)).Fields.Int("id");
        }
        Run(after);
        client.Enqueue(".pong", new Fields().Put("id", id));
        Run(0.01f);
    }

    void Run(float seconds)
    {
        // The small margin absorbs rounding, so that 0.02 seconds are two frames and not three.
        for (float passed = 0; passed < seconds - 0.001f; passed += 0.01f)
        {
            host.Frame(0.01f);
            client.ProcessEvents(error => throw error);
        }
    }

    [Fact]
    public void A_single_late_answer_is_no_slow_connection_but_two_are()
    {
        foreach (float seconds in (float[])[0.02f, 0.3f, 0.02f])
            Answer(seconds);
        Assert.All(told, lag => Assert.InRange(lag, 10, 60));
        Answer(0.3f);
        Answer(0.3f);
        Assert.InRange(told[^1], 290, 350);
        Answer(0.02f);
        Assert.InRange(told[^1], 10, 60);
    }

    [Fact]
    public void While_the_server_is_silent_the_lag_grows_and_all_is_well_soon_after()
    {
        Answer(0.02f);
        told.Clear();
        // Reports have to come during the silence too, from about 500 milliseconds up to nearly
        // 5000, and never fall.
        Answer(5);
        Assert.True(told.Count >= 9 && told.Order().SequenceEqual(told), string.Join(' ', told));
        Assert.InRange(told[0], 500, 600);
        Assert.InRange(told[^1], 4500, 5100);
        Answer(0.02f);
        Assert.InRange(told[^1], 10, 60);
    }

    [Fact]
    public void A_machine_that_has_slept_does_not_blame_the_server()
    {
        Answer(0.02f);
        Run(2); // the next ping is under way
        // One frame of 60 seconds stands for the sleep; counted as lag it would be reported as
        // about 60000.
        host.Frame(60);
        client.ProcessEvents(error => throw error);
        Answer(0.02f);
        Assert.All(told, lag => Assert.InRange(lag, 10, 60));
    }
}
