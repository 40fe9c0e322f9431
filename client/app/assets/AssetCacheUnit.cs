// A unit's own effects and sounds.
public sealed class AssetCacheUnit : AssetCacheOnGameObject
{
    // The name of its figure.
    public string unit = "",
        skin = "";

    protected override AssetCacheStaticAudioClipList FindSounds() => SoundManager.LoadUnitSounds(unit, skin);
}
