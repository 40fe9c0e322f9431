/// Effects and sounds of a unit's own.
public sealed class AssetCacheUnit : Component
{
    static readonly Dictionary<(string Unit, string Skin), AssetCacheStaticAudioClipList> unitSounds = [];

    /// By the name of the template.
    public readonly Dictionary<string, SceneObject> effects = [];

    public AssetCacheStaticAudioClipList Sounds => field ??= FindSounds();

    AssetCacheStaticAudioClipList FindSounds()
    {
        var figure = Owner.Find<Figure>()?.Skeleton;
        return LoadUnitSounds(Path.GetFileName(figure?.Model.Path) ?? Owner.Name, figure?.Skin ?? "");
    }

    /// All units share the recipes in "units". What a ninja has in place of them is in "units/blueNinja", and what he has in his skin
    /// as a robot in "units/blueNinja.Robot".
    static AssetCacheStaticAudioClipList LoadUnitSounds(string unit, string skin)
    {
        if (unitSounds.TryGetValue((unit, skin), out var known))
            return known;
        string[] files = ["units", $"units/{unit}", $"units/{unit}.{skin}"];
        return unitSounds[(unit, skin)] = new(files.Where(file => Resources.Exists($"sound/{file}.json")));
    }
}
