namespace Engine;

/// <summary>A scene that is loading in the background.</summary>
public sealed class SceneLoad
{
    readonly Task[] parts;

    internal SceneLoad(SceneBuilder scene)
    {
        Scene = scene;
        parts = scene.Prepare?.Invoke().ToArray() ?? [];
    }

    internal SceneBuilder Scene { get; }

    /// <summary>When several loads are ready, the one with the highest priority is shown first.</summary>
    public int Priority { get; set; }

    /// <summary>Hold the finished scene back by setting this to false.</summary>
    public bool MayActivate { get; set; } = true;

    public bool IsDone { get; private set; }

    /// <summary>From 0 to 1; it reaches 1 when the scene is shown.</summary>
    public float Progress =>
        IsDone ? 1
        : parts.Length == 0 ? 0.9f
        : 0.9f * parts.Count(p => p.IsCompleted) / parts.Length;

    /// <summary>Raised after the scene is activated.</summary>
    public event Action<SceneLoad>? Completed;

    internal bool IsReady => parts.All(p => p.IsCompleted);

    internal void Finish()
    {
        IsDone = true;
        Completed?.Invoke(this);
    }
}
