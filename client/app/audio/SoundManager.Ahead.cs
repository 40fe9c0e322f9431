// Sounds that are made before they are heard: one that is only made when it is first played begins some frames late.
public sealed partial class SoundManager
{
    // Priorities of this work, behind everything that is needed now: first what a fight begins with.
    const int Blows = 1,
        Others = 2;

    static readonly HashSet<AssetCacheStaticAudioClipList> unitsAhead = [];

    protected override void SceneLoaded(string scene)
    {
        if (scene == "Town")
            MakeAhead(SoundClips.In("ui"));
        else if (scene == "Game")
            MakeAhead(allSoundsForScene);
    }

    // What a kind of unit lets hear. Call it when the first one comes to the battlefield.
    public static void MakeUnitAhead(AssetCacheStaticAudioClipList sounds)
    {
        if (unitsAhead.Add(sounds))
            MakeAhead(sounds);
    }

    // One variant of each is enough, because it stands in for the others until they are made.
    static void MakeAhead(AssetCacheStaticAudioClipList sounds) => MakeAhead(sounds.Sounds.Values.Select(variants => variants[0]));

    static void MakeAhead(IEnumerable<SoundClip> clips)
    {
        foreach (var clip in clips)
            _ = clip.Prepare(IsBlow(clip.Name) ? Blows : Others);
    }

    static bool IsBlow(string clip) => clip.Contains("Attack") || clip.Contains("Damaged") || clip.StartsWith("hit-");
}
