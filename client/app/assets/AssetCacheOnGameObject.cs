// The effects and sounds that belong to one object.
public abstract class AssetCacheOnGameObject : Component
{
    // By the name of the template.
    public readonly Dictionary<string, SceneObject> effects = [];

    public AssetCacheStaticAudioClipList sounds => field ??= FindSounds();

    protected abstract AssetCacheStaticAudioClipList FindSounds();
}
