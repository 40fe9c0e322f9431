/*
 * Runs timed calls and sequences on a probe and counts their effects in calls or reads them from
 * Probe.Trace. The probe's object is switched off, so its own steps leave no entries among those
 * of the sequences. Timed calls and Wait.Seconds follow the scaled game clock, Wait.RealSeconds
 * the unscaled one. A sequence runs up to its first yield inside Run and goes on during host.Frame
 * or host.Run.
 */
namespace Tests;

// Timed calls and sequences.
public class TimingTests : CoreTest
{
    readonly Probe owner;
    /// <summary>
    /// Count adds 1 and Other adds 100, so one number tells both apart: 301 is three runs of Other
    /// and one of Count.
    /// </summary>
    int calls;

    public TimingTests()
    {
        owner = Probe.Spawn();
        owner.Owner.Active = false; // timed calls and sequences keep running while their owner is inactive
        Probe.Read();
    }

    void Count() => calls++;

    void Other() => calls += 100;

    [Fact]
    public void Several_calls_may_be_pending_and_are_cancelled_one_by_one_or_all()
    {
        owner.After(0.5f, Count);
        owner.After(1, Count);
        owner.After(1, Other);
        owner.Every(0.5f, Other, first: 3);
        host.Run(0.6f);
        Assert.Equal(1, calls);
        // Removes the Count still due at 1 s. By 1.1 s only Other has run again, which gives 101.
        owner.Cancel(Count);
        Assert.False(owner.IsPending(Count));
        host.Run(0.5f);
        Assert.Equal(101, calls);
        Assert.True(owner.IsPending(Other));
        host.Run(2.5f);
        Assert.Equal(301, calls); // at 3 and 3.5
        owner.CancelAll();
        Assert.False(owner.IsPending(Other));
        host.Run(1);
        Assert.Equal(301, calls);
    }

    [Fact]
    public void Calls_follow_the_game_clock_and_end_with_their_owner()
    {
        owner.Every(0.1f, Count);
        Time.Scale = 0;
        host.Run(1);
        Assert.Equal(0, calls);
        Time.Scale = 2;
        // At double speed 1.01 s are 2.02 s of game time, enough for 20 calls 0.1 s apart. The
        // small surplus keeps the last one clear of rounding.
        host.Run(1.01f);
        Assert.Equal(20, calls);
        owner.Destroy();
        host.Run(1);
        Assert.Equal(20, calls);
    }

    [Fact]
    public void A_call_may_call_again_cancel_others_or_fail()
    {
        owner.After(0, Again);
        // Four calls fall due together and run in the order they were made: the first fails, the
        // second cancels Other before its turn, and Count still runs.
        owner.After(0.1f, () => throw new InvalidOperationException("broken"));
        owner.After(0.1f, () => owner.Cancel(Other));
        owner.After(0.1f, Other);
        owner.After(0.1f, Count);
        host.Frame();
        Assert.Equal(1, calls); // the second one waits for the next frame
        host.Run(0.2f);
        // One Again from the first frame, one in each of the 12 frames of this run, and one Count
        // make 14.
        Assert.Equal(14, calls);
        Expect("broken");

        void Again()
        {
            calls++;
            owner.After(0, Again);
        }
    }

    [Fact]
    public void Delayed_destruction_is_not_cancelled_with_the_other_calls()
    {
        owner.Owner.Destroy(0.5f);
        // The object's delayed end is not one of the probe's own calls, so it still comes at 0.5
        // s.
        owner.CancelAll();
        host.Run(0.4f);
        Assert.True(owner.Owner.Exists());
        host.Run(0.2f);
        Assert.False(owner.Owner.Exists());
    }

    [Fact]
    public void A_sequence_waits_for_frames_game_and_real_seconds_and_conditions()
    {
        bool isReady = false;
        var sequence = owner.Run(Steps());
        Assert.Equal("0", Probe.Read());
        host.Frame();
        Assert.Equal("frame", Probe.Read());
        Time.Scale = 0.5f;
        // At half speed the wait of 0.5 game seconds takes 1 real second: it is not over after 0.9
        // s, but it is after 1.1 s.
        host.Run(0.9f);
        Assert.Equal("", Probe.Read());
        host.Run(0.2f);
        Assert.Equal("game", Probe.Read());
        // Only 0.3 s of game time pass here, so it is the real clock that ends this wait.
        host.Run(0.6f);
        Assert.Equal("real", Probe.Read());
        isReady = true;
        host.Frame();
        Assert.Equal("until", Probe.Read());
        Assert.False(sequence.IsRunning);

        IEnumerable<Wait> Steps()
        {
            Probe.Trace.Add("0");
            yield return Wait.Frame;
            Probe.Trace.Add("frame");
            yield return Wait.Seconds(0.5f);
            Probe.Trace.Add("game");
            yield return Wait.RealSeconds(0.5f);
            Probe.Trace.Add("real");
            yield return Wait.Until(() => isReady);
            Probe.Trace.Add("until");
        }
    }

    [Fact]
    public void A_wait_for_a_frame_begun_within_a_step_lasts_until_the_next()
    {
        int frame = 0;
        // OnStep is called only while the owner is active, unlike the calls and sequences of the
        // other tests.
        owner.Owner.Active = true;
        owner.OnStep = () =>
        {
            if (++frame == 1)
                owner.Run(Steps());
        };
        host.Frame();
        // Sequences are served after the steps of a frame, so this one could be resumed in the
        // very frame that began it. That would set calls to 1; it has to be 2, from the second
        // frame.
        Assert.Equal(0, calls);
        host.Frame();
        Assert.Equal(2, calls);

        IEnumerable<Wait> Steps()
        {
            yield return Wait.Frame;
            calls = frame;
        }
    }

    [Fact]
    public void However_a_sequence_ends_it_cleans_up_once()
    {
        // Stopping runs the finally block at once, without waiting for a frame.
        owner.Run(Steps(0)).Stop();
        Assert.Equal(1, calls);
        // Declared before the sequence because the lambda uses it; the lambda runs in a later
        // frame, when Run has already returned and set it.
        Sequence? self = null;
        self = owner.Run(Steps(0, () => self!.Stop()));
        owner.Run(Steps(0, () => throw new InvalidOperationException("broken")));
        host.Frame();
        // One clean-up each for the sequence stopped from outside, the one that stops itself while
        // it is running, and the one that fails.
        Assert.Equal(3, calls);
        owner.Run(Steps(5));
        owner.Run(Steps(0, owner.Destroy)); // also ends the owner's other sequence
        host.Frame();
        Assert.Equal(5, calls);
        // Long enough for the wait of 5 s to have ended, had its sequence survived the owner; a
        // second clean-up would show as well.
        host.Run(10);
        Assert.Equal(5, calls);
        Expect("broken");

        IEnumerable<Wait> Steps(float seconds, Action? then = null)
        {
            try
            {
                yield return Wait.Seconds(seconds);
                then?.Invoke();
                yield return Wait.Seconds(1);
            }
            finally
            {
                calls++;
            }
        }
    }

    [Fact]
    public void A_sequence_ends_when_its_first_step_destroys_its_owner()
    {
        // The owner is gone before Run has returned. The sequence must notice this and not go on
        // after its first wait.
        owner.Run(Steps());
        host.Run(1);
        Assert.Equal(0, calls);

        IEnumerable<Wait> Steps()
        {
            owner.Owner.DestroyNow();
            yield return Wait.Frame;
            calls++;
        }
    }

    [Fact]
    public void Failing_conditions_and_clean_ups_end_only_their_sequence()
    {
        owner.Run([Wait.Until(() => throw new InvalidOperationException("condition"))]);
        // The exception from the finally block is logged and does not reach the caller of Stop.
        owner.Run(Steps()).Stop();
        host.Frame();
        host.Frame();
        Expect("InvalidOperationException: condition");
        Expect("InvalidOperationException: clean-up");

        static IEnumerable<Wait> Steps()
        {
            try
            {
                yield return Wait.Frame;
            }
            finally
            {
                throw new InvalidOperationException("clean-up");
            }
        }
    }
}
