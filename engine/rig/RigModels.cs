using System.Collections.Concurrent;

namespace Engine;

/// <summary>The models of the game's figures by folder: "art/characters/fighter".</summary>
public static class RigModels
{
    static readonly ConcurrentDictionary<string, Lazy<RigModel>> known = [];

    /// <summary>Loads the model on first use.</summary>
    public static RigModel Get(string path) => known.GetOrAdd(path, p => new(() => RigReader.Read(p))).Value;

    /// <summary>Loads a model and rasterises its first skin in the background; the task completes when it can be drawn.</summary>
    public static async Task Prepare(string path, float pixelsPerUnit, int priority = 0)
    {
        var drawn = Task.CompletedTask;
        await Background.Run(() => Get(path), model => drawn = model.Skins[0].Prepare(pixelsPerUnit, priority), priority);
        await drawn;
    }

    internal static void Reset()
    {
        known.Clear();
        FadeLayer.Reset();
    }
}
