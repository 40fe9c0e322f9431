namespace Engine;

/// The scenes by name and number, and the switch between them at the end of a frame.
public static class Scenes
{
    static readonly List<SceneBuilder> known = [];
    static readonly List<SceneLoad> loading = [];
    static SceneBuilder? next;

    /// The name of the scene that is shown, empty before the first.
    public static string Current { get; private set; } = "";

    /// How much of each frame background loads may take.
    public static LoadPriority BackgroundPriority { get; set; } = LoadPriority.High;

    internal static float BackgroundShare => BackgroundPriority == LoadPriority.Low ? 0.25f : 1;

    /// Makes a scene known. Its number is the order of these calls, from 0.
    public static void Add(string name, Func<IEnumerable<SceneObject>> build, Func<IEnumerable<Task>>? prepare = null) =>
        known.Add(new(name, build, prepare));

    /// The switch happens at the end of this frame; of several loads in one frame the last wins.
    public static void Load(string name) => next = Find(name) ?? next;

    public static void Load(int number) => next = known[number];

    /// Makes the scene's pictures and sounds ready while this scene goes on.
    public static SceneLoad LoadInBackground(string name) => LoadInBackground(Find(name) ?? throw new ArgumentException($"No scene \"{name}\""));

    public static SceneLoad LoadInBackground(int number) => LoadInBackground(known[number]);

    static SceneLoad LoadInBackground(SceneBuilder scene)
    {
        var load = new SceneLoad(scene);
        loading.Add(load);
        return load;
    }

    static SceneBuilder? Find(string name)
    {
        var found = known.Find(s => s.Name == name);
        if (found == null)
            Log.Error($"No scene \"{name}\"");
        return found;
    }

    /// The end of a frame.
    internal static void Switch()
    {
        SceneLoad? arrived = null;
        if (next == null)
            foreach (var load in loading)
                if (load.IsReady && load.MayActivate && !(load.Priority <= arrived?.Priority))
                    arrived = load;
        if ((next ?? arrived?.Scene) is not { } scene)
            return;
        next = null;
        if (arrived != null)
            loading.Remove(arrived);
        if (Current != "")
            World.Tell(c => c.SceneUnloaded(Current));
        World.ClearScene();
        Current = scene.Name;
        Time.SceneLoaded();
        foreach (var top in scene.Build())
            top.Spawn();
        World.Tell(c => c.SceneLoaded(Current));
        arrived?.Finish();
    }

    internal static void Reset()
    {
        known.Clear();
        loading.Clear();
        next = null;
        Current = "";
        BackgroundPriority = LoadPriority.High;
    }
}

public enum LoadPriority
{
    Low,
    High,
}

sealed record SceneBuilder(string Name, Func<IEnumerable<SceneObject>> Build, Func<IEnumerable<Task>>? Prepare);

/// A scene on its way.
public sealed class SceneLoad
{
    readonly Task[] parts;

    internal SceneLoad(SceneBuilder scene)
    {
        Scene = scene;
        parts = scene.Prepare?.Invoke().ToArray() ?? [];
    }

    internal SceneBuilder Scene { get; }

    /// Of several loads the higher goes first.
    public int Priority { get; set; }

    /// Hold the finished scene back by setting this to false.
    public bool MayActivate { get; set; } = true;

    public bool IsDone { get; private set; }

    /// From 0 to 1; it reaches 1 when the scene is shown.
    public float Progress => IsDone ? 1 : parts.Length == 0 ? 0.9f : 0.9f * parts.Count(p => p.IsCompleted) / parts.Length;

    /// After the scene was activated.
    public event Action<SceneLoad>? Completed;

    internal bool IsReady => parts.All(p => p.IsCompleted);

    internal void Finish()
    {
        IsDone = true;
        Completed?.Invoke(this);
    }
}
