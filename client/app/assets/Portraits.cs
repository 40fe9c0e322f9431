// The portraits of units.
static class Portraits
{
    // The prefix of pictures that are for the minimap only: plain symbols, which take the side's colour.
    public const string MiniMap = "minimap_";

    // Figure and skin by unit name; listed here are the units not named after their figure.
    static readonly Dictionary<string, (string Model, string? Skin)> figures = new(StringComparer.OrdinalIgnoreCase)
    {
        ["creep"] = (AssetCache.Figures + "creepMelee", "own"),
        ["enemyCreep"] = (AssetCache.Figures + "creepMelee", "enemy"),
        ["creepUpgraded"] = (AssetCache.Figures + "creepMeleeUpgraded", "own"),
        ["enemyCreepUpgraded"] = (AssetCache.Figures + "creepMeleeUpgraded", "enemy"),
    };

    // Those that have a side's colours are listed in the player's own.
    static readonly Dictionary<string, string> buildings = new(StringComparer.OrdinalIgnoreCase)
    {
        ["tower"] = "art/ui/icons/tower.svg",
        ["goblinTower"] = "art/ui/icons/tower.svg",
        ["nexus"] = "art/world/pieces/core-own.svg",
        ["baseprofile"] = "art/world/pieces/core-own.svg",
        ["barracks"] = "art/world/pieces/barracks-own.svg",
        ["goblinCage"] = "art/world/pieces/cage-enemy.svg",
        [MiniMap + "tower"] = "art/ui/icons/map-tower.svg",
        [MiniMap + "goblinTower"] = "art/ui/icons/map-tower.svg",
        [MiniMap + "nexus"] = "art/ui/icons/map-core.svg",
    };

    static Portraits()
    {
        foreach (string path in Resources.List(AssetCache.Figures[..^1]))
            if (path.Split('/') is [.., var name, "rig.json"])
                figures.Add(name, (AssetCache.Figures + name, null));
    }

    public static bool Contains(string name) => buildings.ContainsKey(name) || figures.ContainsKey(name);

    // A legend's name may include a skin: "fighter/BlackKnight".
    public static Picture? Find(string? name, bool isOwn = true)
    {
        if (name == null)
            return null;
        if (buildings.TryGetValue(name, out string? path))
            return Pictures.Get(isOwn ? path : path.Replace("-own", "-enemy"));
        var (unit, skin) = name.Split('/') is [var first, var second] ? (first, second) : (name, null);
        if (!figures.TryGetValue(unit, out var figure))
        {
            Log.WarnOnce($"No portrait of \"{name}\"");
            return null;
        }
        var model = RigModels.Get(figure.Model);
        return (model.FindSkin(skin ?? figure.Skin ?? "") ?? model.Skins[0]).Portrait;
    }
}
