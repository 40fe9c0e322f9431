using System.Collections.Concurrent;

namespace Engine;

/// The models of the game's figures by folder: "art/characters/fighter".
public static class RigModels
{
    static readonly ConcurrentDictionary<string, Lazy<RigModel>> known = [];

    /// Reads it now when nobody has yet. A broken file is an `InvalidDataException` with the file, the key and the reason.
    public static RigModel Get(string path) => known.GetOrAdd(path, p => new(() => RigReader.Read(p))).Value;

    /// Reads a figure and draws its skin in the background; the task ends when it can be shown at so many pixels a game unit.
    public static async Task Prepare(string path, float pixelsPerUnit, string? skin = null, int priority = 0)
    {
        RigModel? model = null;
        await Background.Run(() => model = Get(path), priority);
        if (model == null)
            return; // whoever needs it is told why
        var begun = new TaskCompletionSource<Task>();
        MainThread.Post(() => begun.SetResult((model.FindSkin(skin ?? "") ?? model.Skins[0]).Prepare(pixelsPerUnit, priority)));
        await await begun.Task;
    }

    internal static void Reset()
    {
        known.Clear();
        FadeLayer.Reset();
    }
}
