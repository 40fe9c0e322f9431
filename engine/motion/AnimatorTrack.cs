/*
 * Plays an animation state against its own clock. Play sets the state and start position, and
 * Advance then moves the time on, shows it and calls the events it passed. Those callbacks may
 * call Play on this track, so Advance stops when CallUpTo reports that.
 */
namespace Engine;

// Plays one state at a time.
sealed class AnimatorTrack(string parameter = "")
{
    /// <summary>
    /// State time up to which events have been called. HasEnded compares this and not Time, so a
    /// state ends only once its last events are due.
    /// </summary>
    float called;

    // The parameter that chooses its states; the main track has none.
    public string Parameter => parameter;
    public bool Value { get; set; }

    public AnimatorState? State { get; private set; }
    public float Time { get; private set; }
    public bool HasEnded => State is not { Loops: true } && called >= (State?.Seconds ?? 0);

    public void Play(AnimatorState? state, Animator animator, float progress)
    {
        State = state;
        if (state == null)
            return;
        Time = (state.Loops ? progress % 1 : MathF.Min(progress, 1)) * state.Seconds;
        // Below zero, so that an event at 0 is still called; a later start skips the events up to
        // and including it.
        called = progress == 0 ? -1 : Time;
        state.Begin(animator);
        state.Show(Time);
    }

    public void Advance(float seconds)
    {
        if (State is not { } state || HasEnded)
            return;
        Time += seconds;
        if (state.Loops && Time >= state.Seconds)
        {
            if (!CallUpTo(state.Seconds))
                return;
            // In a loop of 1 s, a Time of 1.1 first calls the events up to 1, then goes on at 0.1
            // and calls those from 0 to 0.1.
            Time = Time % state.Seconds;
            called = -1;
        }
        Time = MathF.Min(Time, state.Seconds);
        state.Show(Time);
        CallUpTo(Time);
    }

    // Returns false if a callback started another animation.
    bool CallUpTo(float time)
    {
        var state = State!;
        float from = called;
        called = time;
        foreach (var (at, call) in state.Events)
            if (at > from && at <= time)
            {
                call();
                // The second test catches a callback that plays the same state again, which
                // changes only the position.
                if (State != state || called != time)
                    return false;
            }
        return true;
    }
}
