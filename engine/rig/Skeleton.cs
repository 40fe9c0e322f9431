namespace Engine;

/// <summary>An instance of a rig model that plays its animations on numbered tracks.</summary>
/// <remarks>Higher tracks are added to lower ones, so a figure can flinch while it keeps running.</remarks>
public sealed partial class Skeleton
{
    readonly List<Track> tracks = [];
    readonly List<(TrackEntry Entry, string? Event)> events = [];
    int raised;
    RigSkin skin;

    public Skeleton(RigModel model, string? skin = null)
    {
        Model = model;
        this.skin = model.Skins[0];
        if (skin != null)
            Skin = skin;
        slots = [.. model.Slots.Select(s => new Slot(s.Name))];
        pose = new float[model.Channels];
        joints = new Matrix3x2[model.Joints.Length];
        parts = new int[slots.Length];
    }

    public RigModel Model { get; }

    /// <summary>The skin's name. Unknown names are ignored with a warning.</summary>
    public string Skin
    {
        get => skin.Name;
        set => skin = Model.FindSkin(value) ?? WarnAndReturn(skin, $"no skin \"{value}\"");
    }

    /// <summary>Factor on the time of all tracks.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Raised when an animation on any track reaches a named event.</summary>
    public event Action<string>? EventReached;

    /// <summary>Raised when an animation ends or completes a loop.</summary>
    public event Action<TrackEntry>? Completed;

    /// <summary>Plays an animation now, replacing the track's queue. Returns null if the model lacks it.</summary>
    public TrackEntry? Set(int track, string animation, bool loops)
    {
        if (Find(animation) is not { } found)
            return null;
        isPosed = false;
        return TrackAt(track).Set(new(found, loops));
    }

    /// <summary>Queues an animation after the track's last one.</summary>
    /// <remarks>It starts <c>delay</c> seconds after that one's start, in that one's time, or at its end if the delay is 0.</remarks>
    public TrackEntry? Queue(int track, string animation, bool loops, float delay = 0)
    {
        if (Find(animation) is not { } found)
            return null;
        isPosed = false;
        return TrackAt(track).Queue(found, loops, delay);
    }

    /// <summary>Queues a fade-out of the track's last animation.</summary>
    public TrackEntry QueueEmpty(int track, float mixDuration)
    {
        var entry = TrackAt(track).Queue(null, false, 0);
        entry.MixDuration = mixDuration;
        return entry;
    }

    /// <summary>What the track plays.</summary>
    public TrackEntry? Current(int track) => track < tracks.Count ? tracks[track].Current : null;

    public void Clear(int track)
    {
        if (track < tracks.Count)
            tracks[track].Clear();
        isPosed = false;
    }

    public void Clear()
    {
        foreach (var track in tracks)
            track.Clear();
        isPosed = false;
    }

    /// <summary>Keeps its pictures, also out of view, or it would come back without a body for a moment.</summary>
    public void Keep() => skin.Keep(sheet);

    /// <summary>Advances all tracks and raises the events in that time span, which may be 0.</summary>
    public void Advance(float seconds)
    {
        Keep();
        foreach (var track in tracks)
            track.Advance(seconds * TimeScale, events);
        isPosed = false;
        while (raised < events.Count) // a handler may advance the figure itself
        {
            var (entry, name) = events[raised++];
            if (name == null)
                Completed?.Invoke(entry);
            else
                EventReached?.Invoke(name);
        }
        events.Clear();
        raised = 0;
    }

    Track TrackAt(int number)
    {
        while (tracks.Count <= number)
            tracks.Add(new(Model, isFirst: tracks.Count == 0));
        return tracks[number];
    }

    RigAnimation? Find(string animation) => Model.Find(animation) ?? WarnAndReturn<RigAnimation?>(null, $"no animation \"{animation}\"");

    T WarnAndReturn<T>(T otherwise, string reason)
    {
        if (Model.Animations.Count > 0) // a missing figure has already been logged
            Log.WarnOnce($"{Model.Path}: {reason}");
        return otherwise;
    }
}
