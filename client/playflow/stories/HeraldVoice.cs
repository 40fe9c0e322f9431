// What the herald's lines sound like: a few have a sound of their own, the others share his phrases.
static class HeraldVoice
{
    const string Phrases = "herald";

    // The level's own sounds go first. A line without a sound always gets the same phrase.
    public static SoundClip? Find(string line)
    {
        if (FirstOf(Game.instance?.levelManager?.assetCache, line) is { } own)
            return own;
        if (SoundManager.instance?.allSoundsForScene is not { } sounds)
            return null;
        return sounds.Pick(line) ?? PhraseFor(line, sounds);
    }

    // Says a line outside the banner.
    public static void Say(string line)
    {
        if (Find(line) is { } clip)
            SoundManager.PlayInterfaceClip(clip, mixerGroup: SoundManager.MIXER_GROUP.ANNO);
    }

    static SoundClip? FirstOf(AssetCacheStaticAudioClipList? level, string line) =>
        level != null && level.Sounds.TryGetValue(line, out var clips) ? clips[0] : null;

    static SoundClip? PhraseFor(string line, AssetCacheStaticAudioClipList sounds) =>
        sounds.Sounds.TryGetValue(Phrases, out var phrases) ? phrases[line.Sum(letter => letter) % phrases.Length] : null;
}
