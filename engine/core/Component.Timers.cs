namespace Engine;

/// Timed calls and sequences that belong to a component and end with it.
public abstract partial class Component
{
    /// Calls the operation once after so many game seconds, also while the owner is inactive.
    public void After(float seconds, Action call) => Timers.Add(this, call, seconds, 0);

    /// Calls the operation again and again; the first time after `first` seconds, or after one period.
    public void Every(float seconds, Action call, float? first = null) => Timers.Add(this, call, first ?? seconds, seconds);

    public void Cancel(Action call) => Timers.Cancel(this, call);

    public void CancelAll() => Timers.Cancel(this, null);

    public bool IsPending(Action call) => Timers.IsPending(this, call);

    /// Runs the steps up to their first wait at once, the rest as the waits end.
    public Sequence Run(IEnumerable<Wait> steps) => Sequences.Start(this, steps.GetEnumerator());
}
