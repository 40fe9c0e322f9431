using System.Collections;

namespace Engine;

/// <summary>A named animation, written as a table of rows such as <c>{ "Window", Aspect.Scale, 0.92f, 1, Ease.Overshoot }</c>.</summary>
/// <remarks>
/// A row gives the path of an object below the animator ("" for its own), the property, the start and end values, and optionally the
/// easing and the start and end times.
/// </remarks>
public sealed class AnimatorState(string name, float seconds = 0, bool loops = false) : IEnumerable
{
    readonly List<AnimatorRow> rows = [];
    readonly List<(float Time, Action Call)> events = [];

    public string Name => name;
    public float Seconds => seconds;
    public bool Loops => loops && seconds > 0;

    public void Add(
        string path,
        Aspect aspect,
        float from,
        float to,
        Func<float, float>? ease = null,
        float start = 0,
        float? end = null
    ) => Add(path, aspect, (float?)from, to, ease, start, end);

    /// <summary>Adds a row that starts from the property's current value.</summary>
    public void Add(string path, Aspect aspect, float to, Func<float, float>? ease = null, float start = 0, float? end = null) =>
        Add(path, aspect, null, to, ease, start, end);

    void Add(string path, Aspect aspect, float? from, float to, Func<float, float>? ease, float start, float? end)
    {
        bool isFirst = !rows.Exists(r => r is PartRow row && row.Changes(path, aspect));
        rows.Add(new PartRow(path, aspect, from, to, ease, start, end ?? seconds) { IsFirst = isFirst });
    }

    public void Add(string path, Color from, Color to, Func<float, float>? ease = null, float start = 0, float? end = null) =>
        rows.Add(new ColorRow(path, from, to, ease, start, end ?? seconds));

    /// <summary>Adds a row that passes the animated number to a callback.</summary>
    public void Add(Action<float> set, float from, float to, Func<float, float>? ease = null, float start = 0, float? end = null) =>
        rows.Add(new CallRow(set, from, to, ease, start, end ?? seconds));

    /// <summary>Adds a callback that runs when the animation reaches the given time.</summary>
    public void Add(float time, Action call) => events.Add((time, call));

    internal List<(float Time, Action Call)> Events => events;

    internal void Begin(Animator animator)
    {
        foreach (var row in rows)
            row.Begin(animator);
    }

    internal void Show(float time)
    {
        foreach (var row in rows)
            row.ShowAt(time);
    }

    IEnumerator IEnumerable.GetEnumerator() => rows.GetEnumerator();
}
