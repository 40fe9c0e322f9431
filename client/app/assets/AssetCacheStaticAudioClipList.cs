// Sounds by name. "crack_1" and "crack_2" are variants of the sound "crack".
public sealed class AssetCacheStaticAudioClipList : IShared
{
    readonly Dictionary<string, SoundClip[]> sounds = [];

    // Those of some recipe files. Where two have the same sound the later file counts; "fighter.Death" is the sound "Death".
    public AssetCacheStaticAudioClipList(params IEnumerable<string> files)
    {
        foreach (string file in files)
        foreach (var variants in SoundClips.In(file).GroupBy(clip => SoundOf(clip.Name)))
            sounds[variants.Key] = [.. variants];
    }

    // The variants of each sound.
    public IReadOnlyDictionary<string, SoundClip[]> Sounds => sounds;

    static string SoundOf(string clip) => clip[(clip.LastIndexOf('.') + 1)..].Split('_')[0];

    // One of the variants, or nothing for an unknown sound.
    public SoundClip? Pick(string? sound) => sound != null && sounds.TryGetValue(sound, out var variants) ? Dice.Pick(variants) : null;
}
