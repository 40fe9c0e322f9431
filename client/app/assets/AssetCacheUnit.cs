// A unit's own effects and sounds. The sounds depend on its figure and skin.
public sealed class AssetCacheUnit : AssetCacheOnGameObject
{
    protected override AssetCacheStaticAudioClipList FindSounds()
    {
        var figure = Owner.Find<Figure>()?.Skeleton;
        return SoundManager.LoadUnitSounds(Path.GetFileName(figure?.Model.Path) ?? Owner.Name, figure?.Skin ?? "");
    }
}
