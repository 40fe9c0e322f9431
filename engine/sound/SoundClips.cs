using Engine.Synthesis;

namespace Engine;

/// <summary>All sounds, by the names in the recipe files below "sound". "hit-blade_2" is the second variant of "hit-blade".</summary>
public static class SoundClips
{
    const string Folder = "sound/",
        Ending = ".json";

    static readonly Lazy<Library> library = new(() => new());

    /// <summary>A single clip; null, with a warning in the log, if there is none.</summary>
    public static SoundClip? Find(string name) => Look(library.Value.Clips, name);

    /// <summary>All variants of a sound; empty, with a warning in the log, if there is no such sound.</summary>
    public static IReadOnlyList<SoundClip> VariantsOf(string sound) => Look(library.Value.Sounds, sound) ?? [];

    /// <summary>All clips of a recipe file, "ui" or "music/town" for instance.</summary>
    public static IReadOnlyList<SoundClip> In(string file) => Look(library.Value.Files, file) ?? [];

    static T? Look<T>(Dictionary<string, T> among, string name)
        where T : class
    {
        if (!among.TryGetValue(name, out var found))
            Log.WarnOnce($"No sound \"{name}\"");
        return found;
    }

    sealed class Library
    {
        public Dictionary<string, SoundClip> Clips { get; } = [];
        public Dictionary<string, SoundClip[]> Sounds { get; } = [];
        public Dictionary<string, SoundClip[]> Files { get; } = [];

        public Library()
        {
            var book = new RecipeBook();
            foreach (string path in Resources.List("sound").Where(p => p.EndsWith(Ending)))
                book.Read(path, Resources.ReadText(path)!);
            book.Connect();
            foreach (var (path, recipes) in book.Files)
                Files[path[Folder.Length..^Ending.Length]] = [.. recipes.SelectMany(r => Add(r.Key, r.Value))];
        }

        SoundClip[] Add(string name, Recipe recipe)
        {
            var variants = new SoundClip[recipe.Variants];
            for (int i = 0; i < variants.Length; i++)
            {
                variants[i] = new(variants.Length == 1 ? name : $"{name}_{i + 1}", recipe, i);
                Clips[variants[i].Name] = variants[i];
            }
            return Sounds[name] = variants;
        }
    }
}
