// A unit's own effects and sounds.
public sealed class AssetCacheUnit : AssetCacheOnGameObject
{
    // The name of its figure.
    public string unit = "",
        skin = "";

    public bool isCreature;

    protected override void FirstStep()
    {
        if (Game.instance.Exists())
            SoundManager.MakeUnitAhead(sounds);
    }

    protected override AssetCacheStaticAudioClipList FindSounds() =>
        isCreature ? SoundManager.LoadCreatureSounds(unit, skin) : SoundManager.LoadUnitSounds(unit, skin);
}
