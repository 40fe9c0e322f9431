namespace Engine;

/// <summary>Plays table-defined animations on its object and that object's descendants.</summary>
public sealed class Animator : Component
{
    // A frame that took longer counts as this long, so that a hiccup does not swallow a short animation.
    const float LongestStep = 0.05f;

    readonly AnimatorTrack main = new();
    readonly List<AnimatorTrack> parameters = [];
    readonly List<AnimatedPart> parts = [];

    public List<AnimatorState> States { get; } = [];

    /// <summary>The state that begins whenever the object appears.</summary>
    public string? Start { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IsInRealTime { get; set; }

    public string Current => main.State?.Name ?? "";

    /// <summary>Seconds of the current state.</summary>
    public float Length => main.State?.Seconds ?? 0;

    /// <summary>How much of the current state has passed, from 0 to 1.</summary>
    public float Progress => Length > 0 ? main.Time / Length : 1;

    public void Play(string state, float progress = 0) => main.Play(Find(state), this, progress);

    public void Replay() => main.Play(main.State, this, 0);

    /// <summary>Plays a state unless it is already playing.</summary>
    public void Trigger(string state)
    {
        if (Current != state || main.HasEnded)
            Play(state);
    }

    /// <summary>Plays the state "parameter" when the value becomes true and "!parameter" when it becomes false.</summary>
    /// <remarks>Each parameter has its own track, independent of other states. The first value is applied without animation.</remarks>
    public void Set(string parameter, bool value)
    {
        AnimatorTrack? track = null;
        foreach (var known in parameters)
            if (known.Parameter == parameter)
                track = known;
        if (track?.Value == value)
            return;
        int progress = track == null ? 1 : 0;
        if (track == null)
            parameters.Add(track = new(parameter));
        track.Value = value;
        track.Play(Find(value ? parameter : "!" + parameter), this, progress);
    }

    /// <summary>Advances all tracks by the given time.</summary>
    public void Advance(float seconds)
    {
        main.Advance(seconds * Speed);
        foreach (var track in parameters)
            track.Advance(seconds * Speed);
    }

    protected internal override void Activated()
    {
        if (Start != null && main.State == null)
            Play(Start);
    }

    protected internal override void Deactivated()
    {
        if (!Owner.IsActive)
            main.Play(null, this, 0);
    }

    protected internal override void Step() => Advance(MathF.Min(IsInRealTime ? Time.RealStep : Time.Step, LongestStep));

    AnimatorState? Find(string name)
    {
        foreach (var state in States)
            if (state.Name == name)
                return state;
        Log.WarnOnce($"{this} has no animation \"{name}\"");
        return null;
    }

    internal AnimatedPart? Part(string path)
    {
        foreach (var known in parts)
            if (known.Path == path)
                return known;
        if ((path == "" ? Owner : Owner.FindChild(path)) is { } found)
        {
            parts.Add(new(path, found));
            return parts[^1];
        }
        Log.WarnOnce($"{this} finds no \"{path}\" to animate");
        return null;
    }
}
