/// Effects and sounds of a unit's own.
public class AssetCacheUnit : Component
{
    /// By the name of the template.
    public readonly Dictionary<string, SceneObject> effects = [];
}
