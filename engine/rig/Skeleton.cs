namespace Engine;

/// <summary>A figure that plays its model's animations. Tracks have numbers from 0; what a later one shows is added to those before it, so that who is hit while running runs on.</summary>
public sealed partial class Skeleton
{
    readonly List<Track> tracks = [];
    readonly List<(TrackEntry Entry, string? Event)> news = [];
    int told;
    RigSkin skin;

    public Skeleton(RigModel model, string? skin = null)
    {
        Model = model;
        this.skin = model.Skins[0];
        if (skin != null)
            Skin = skin;
        slots = [.. model.Slots.Select(s => new Slot(model, s))];
        pose = new float[model.Channels];
        joints = new Matrix3x2[model.Joints.Length];
        parts = new int[slots.Length];
    }

    public RigModel Model { get; }

    /// <summary>By name; one that the model lacks changes nothing.</summary>
    public string Skin
    {
        get => skin.Name;
        set => skin = Model.FindSkin(value) ?? Refuse(skin, $"no skin \"{value}\"");
    }

    /// <summary>Factor on the time of all tracks.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>A named moment of an animation on any track.</summary>
    public event Action<string>? EventReached;

    /// <summary>An animation was played to its end, or once round.</summary>
    public event Action<TrackEntry>? Completed;

    /// <summary>Plays an animation at once, in place of all that the track had. Nothing happens when the model lacks it.</summary>
    public TrackEntry? Set(int track, string animation, bool loops)
    {
        if (Find(animation) is not { } found)
            return null;
        isPosed = false;
        return TrackAt(track).Set(new(found, loops));
    }

    /// <summary>Plays an animation after the last of the track: so many seconds after the start of that one, in its own time, or with 0 at its end.</summary>
    public TrackEntry? Queue(int track, string animation, bool loops, float delay = 0)
    {
        if (Find(animation) is not { } found)
            return null;
        isPosed = false;
        return TrackAt(track).Queue(found, loops, delay);
    }

    /// <summary>Lets the last animation of the track fade within so many seconds when its turn is over.</summary>
    public TrackEntry QueueEmpty(int track, float mixDuration, float delay = 0)
    {
        var entry = TrackAt(track).Queue(null, false, delay);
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

    /// <summary>Lets time pass, 0 included, and tells the events of that time.</summary>
    public void Advance(float seconds)
    {
        foreach (var track in tracks)
            track.Advance(seconds * TimeScale, news);
        isPosed = false;
        while (told < news.Count) // a handler may advance the figure itself
        {
            var (entry, name) = news[told++];
            if (name == null)
                Completed?.Invoke(entry);
            else
                EventReached?.Invoke(name);
        }
        news.Clear();
        told = 0;
    }

    Track TrackAt(int number)
    {
        while (tracks.Count <= number)
            tracks.Add(new(Model, isFirst: tracks.Count == 0));
        return tracks[number];
    }

    RigAnimation? Find(string animation) => Model.Find(animation) ?? Refuse<RigAnimation?>(null, $"no animation \"{animation}\"");

    T Refuse<T>(T otherwise, string reason)
    {
        if (Model.Animations.Count > 0) // that a whole figure is missing has been told already
            Log.WarnOnce($"{Model.Path}: {reason}");
        return otherwise;
    }
}
