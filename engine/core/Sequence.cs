namespace Engine;

/// <summary>A running coroutine, started with <c>Component.Run</c>.</summary>
public sealed class Sequence
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double due;
    long frame;
    bool isStepping;

    internal Sequence(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        this.steps = steps;
    }

    internal Component Owner { get; }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ends it early; its <c>finally</c> blocks run.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (!isStepping)
            Continue();
    }

    // Continues the sequence if its wait ends at this point of the frame.
    internal void Reach(Wait.Kind point)
    {
        if (IsRunning && !isStepping)
            Continue(point);
    }

    // Runs up to the next wait if this one is over, and cleans up after the last step.
    internal void Continue(Wait.Kind? point = null)
    {
        isStepping = true;
        try
        {
            if (IsRunning && point is { } reached && !IsOver(reached))
                return;
            if (IsRunning && steps.MoveNext() && IsRunning)
            {
                wait = steps.Current;
                frame = Time.Frame;
                due = wait.seconds + (wait.kind == Wait.Kind.RealSeconds ? Time.ExactReal : Time.Exact);
                return;
            }
            IsRunning = false;
            steps.Dispose();
        }
        catch (Exception error)
        {
            IsRunning = false;
            Log.Failure($"A sequence of {Owner}", error);
        }
        finally
        {
            isStepping = false;
        }
    }

    bool IsOver(Wait.Kind point)
    {
        if (point != Wait.Kind.Frame)
            return wait.kind == point;
        if (frame == Time.Frame)
            return false; // the shortest wait lasts until the next frame
        return wait.kind switch
        {
            Wait.Kind.Frame => true,
            Wait.Kind.Seconds => Time.Exact >= due,
            Wait.Kind.RealSeconds => Time.ExactReal >= due,
            Wait.Kind.Until => wait.condition!(),
            _ => false,
        };
    }
}
