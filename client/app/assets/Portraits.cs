// The portraits of units.
static class Portraits
{
    // Figure and skin by unit name; listed here are the units not named after their figure.
    static readonly Dictionary<string, (string Model, string? Skin)> figures = new(StringComparer.OrdinalIgnoreCase)
    {
        ["creep"] = (AssetCache.Figures + "creepMelee", "own"),
        ["enemyCreep"] = (AssetCache.Figures + "creepMelee", "enemy"),
        ["creepUpgraded"] = (AssetCache.Figures + "creepMeleeUpgraded", "own"),
        ["enemyCreepUpgraded"] = (AssetCache.Figures + "creepMeleeUpgraded", "enemy"),
    };

    static readonly Dictionary<string, string> buildings = new(StringComparer.OrdinalIgnoreCase)
    {
        ["tower"] = "art/ui/icons/tower.svg",
        ["goblinTower"] = "art/ui/icons/tower.svg",
        ["nexus"] = "art/world/pieces/core-gem-own.svg",
        ["baseprofile"] = "art/world/pieces/core-gem-own.svg",
        ["barracks"] = "art/world/pieces/barracks-own.svg",
        ["goblinCage"] = "art/world/pieces/cage-enemy.svg",
    };

    static Portraits()
    {
        foreach (string path in Resources.List(AssetCache.Figures[..^1]))
            if (path.Split('/') is [.., var name, "rig.json"])
                figures.Add(name, (AssetCache.Figures + name, null));
    }

    public static Picture? Find(string? name)
    {
        if (name == null)
            return null;
        if (buildings.TryGetValue(name, out string? path))
            return Pictures.Get(path);
        if (!figures.TryGetValue(name, out var figure))
        {
            Log.WarnOnce($"No portrait of \"{name}\"");
            return null;
        }
        var model = RigModels.Get(figure.Model);
        return (model.FindSkin(figure.Skin ?? "") ?? model.Skins[0]).Portrait;
    }
}
