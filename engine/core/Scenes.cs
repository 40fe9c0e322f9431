namespace Engine;

/// <summary>The scenes by name and number, and the switch between them at the end of a frame.</summary>
public static class Scenes
{
    static readonly List<SceneBuilder> known = [];
    static readonly List<SceneLoad> loading = [];
    static SceneBuilder? next;

    /// <summary>The name of the scene that is shown, empty before the first.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>How much of each frame background loads may take.</summary>
    public static LoadPriority BackgroundPriority { get; set; } = LoadPriority.High;

    // While no scene is waited for, the one that is shown has to run smoothly.
    internal static float BackgroundShare =>
        loading.Count == 0 ? 0.15f
        : BackgroundPriority == LoadPriority.Low ? 0.25f
        : 1;

    /// <summary>Registers a scene. Scenes are numbered from 0 in the order of registration.</summary>
    public static void Add(string name, Func<IEnumerable<SceneObject>> build, Func<IEnumerable<Task>>? prepare = null) =>
        known.Add(new(name, build, prepare));

    /// <summary>The switch happens at the end of this frame; of several loads in one frame the last wins.</summary>
    public static void Load(string name)
    {
        if (Find(name) is { } scene)
            Load(scene);
    }

    public static void Load(int number) => Load(known[number]);

    static void Load(SceneBuilder scene)
    {
        next = scene;
        loading.Clear(); // otherwise they would replace this scene, or be waited for without end
    }

    /// <summary>Prepares the scene's pictures and sounds while the current scene keeps running.</summary>
    public static SceneLoad LoadInBackground(string name) =>
        LoadInBackground(Find(name) ?? throw new ArgumentException($"No scene \"{name}\""));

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

    // Called at the end of a frame.
    internal static void Switch()
    {
        SceneLoad? arrived = null;
        if (next == null)
            foreach (var load in loading)
                if (load.MayActivate && load.IsReady && !(load.Priority <= arrived?.Priority))
                    arrived = load;
        if ((next ?? arrived?.Scene) is { } scene)
            Show(scene, arrived);
    }

    static void Show(SceneBuilder scene, SceneLoad? arrived)
    {
        next = null;
        if (arrived != null)
            loading.Remove(arrived);
        if (Current != "")
            World.Broadcast(c => c.SceneUnloaded(Current));
        World.ClearScene();
        Garbage.Collect();
        Current = scene.Name;
        Time.SceneLoaded();
        Atlas.SceneLoaded();
        Guard(() =>
        {
            foreach (var top in scene.Build())
                top.Spawn();
        });
        World.Broadcast(c => c.SceneLoaded(Current));
        if (arrived != null)
            Guard(arrived.Finish);
    }

    static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            Log.Failure($"Loading the scene \"{Current}\"", error);
        }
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

sealed record SceneBuilder(string Name, Func<IEnumerable<SceneObject>> Build, Func<IEnumerable<Task>>? Prepare);
