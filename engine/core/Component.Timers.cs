namespace Engine;

/// <summary>Timed calls and sequences that belong to a component and end with it.</summary>
public abstract partial class Component
{
    /// <summary>Calls the operation once after so many game seconds, also while the owner is inactive.</summary>
    public void After(float seconds, Action call) => Timers.Add(this, call, seconds, 0);

    /// <summary>Calls the operation again and again; the first time after <c>first</c> seconds, or after one period.</summary>
    public void Every(float seconds, Action call, float? first = null) => Timers.Add(this, call, first ?? seconds, seconds);

    public void Cancel(Action call) => Timers.Cancel(this, call);

    public void CancelAll() => Timers.Cancel(this, null);

    public bool IsPending(Action call) => Timers.IsPending(this, call);

    /// <summary>Runs the steps up to their first wait at once, the rest as the waits end.</summary>
    public Sequence Run(IEnumerable<Wait> steps) => Sequences.Start(this, steps.GetEnumerator());
}
