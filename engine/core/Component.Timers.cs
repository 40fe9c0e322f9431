namespace Engine;

/// <summary>Timers and sequences that belong to a component and end with it.</summary>
public abstract partial class Component
{
    /// <summary>Runs the callback once after a delay in game seconds, even while the owner is inactive.</summary>
    public void After(float seconds, Action call) => Timers.Add(this, call, seconds, 0);

    /// <summary>Runs the callback repeatedly; the first time after <c>first</c> seconds, or else after one period.</summary>
    public void Every(float seconds, Action call, float? first = null) => Timers.Add(this, call, first ?? seconds, seconds);

    public void Cancel(Action call) => Timers.Cancel(this, call);

    public void CancelAll() => Timers.Cancel(this, null);

    public bool IsPending(Action call) => Timers.IsPending(this, call);

    /// <summary>Starts a sequence. It runs up to its first wait immediately and continues as each wait ends.</summary>
    public Sequence Run(IEnumerable<Wait> steps) => Sequences.Start(this, steps.GetEnumerator());
}
