// Effects and sounds of a unit's own. It sounds like the figure and the skin that it is seen in.
public sealed class AssetCacheUnit : AssetCacheOnGameObject
{
    protected override AssetCacheStaticAudioClipList FindSounds()
    {
        var figure = Owner.Find<Figure>()?.Skeleton;
        return SoundManager.LoadUnitSounds(Path.GetFileName(figure?.Model.Path) ?? Owner.Name, figure?.Skin ?? "");
    }
}
