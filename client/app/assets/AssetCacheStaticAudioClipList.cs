// Sounds by name. "crack_1" and "crack_2" are variants of the sound "crack".
public sealed class AssetCacheStaticAudioClipList : AssetCacheStaticList<SoundClip>
{
    readonly Dictionary<string, SoundClip[]> sounds = [];

    // Loads the given recipe files; later files override earlier ones. The clip "fighter.Death" is the sound "Death".
    public AssetCacheStaticAudioClipList(params IEnumerable<string> files)
    {
        foreach (string file in files)
        foreach (var variants in SoundClips.In(file).GroupBy(clip => SoundOf(clip.Name)))
            sounds[variants.Key] = [.. variants];
    }

    // The variants of each sound.
    public IReadOnlyDictionary<string, SoundClip[]> Sounds => sounds;

    static string SoundOf(string clip) => clip[(clip.LastIndexOf('.') + 1)..].Split('_')[0];

    public SoundClip[] VariantsOf(string sound) => sounds.GetValueOrDefault(sound) ?? [];

    // A random variant, or null for an unknown sound.
    public SoundClip? Pick(string? sound) => sound != null && sounds.TryGetValue(sound, out var variants) ? SoundClip.Pick(variants) : null;

    protected override SoundClip? Find(string name) =>
        sounds.TryGetValue(SoundOf(name), out var variants) ? Array.Find(variants, clip => clip.Name == name) : null;
}
