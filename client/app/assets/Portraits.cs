/// The faces of units.
static class Portraits
{
    const string Figures = "art/characters";

    /// Units that go by another name than their figure, some in a skin of it.
    static readonly Dictionary<string, string> figures = new(StringComparer.OrdinalIgnoreCase)
    {
        ["creep"] = "creepMelee/own",
        ["enemyCreep"] = "creepMelee/enemy",
        ["creepUpgraded"] = "creepMeleeUpgraded/own",
        ["enemyCreepUpgraded"] = "creepMeleeUpgraded/enemy",
    };

    static readonly Dictionary<string, string> buildings = new(StringComparer.OrdinalIgnoreCase)
    {
        ["tower"] = "art/ui/icons/tower.svg",
        ["goblinTower"] = "art/ui/icons/tower.svg",
        ["nexus"] = "art/world/pieces/core-gem-own.svg",
        ["baseprofile"] = "art/world/pieces/core-gem-own.svg",
        ["barracks"] = "art/world/pieces/barracks-own.svg",
        ["goblinCage"] = "art/world/pieces/barracks-enemy.svg",
    };

    static Portraits()
    {
        foreach (string path in Resources.List(Figures))
            if (path.EndsWith("/rig.json"))
                figures.Add(path.Split('/')[^2], path.Split('/')[^2]);
    }

    public static Picture? Find(string? name)
    {
        if (name == null)
            return null;
        if (buildings.TryGetValue(name, out string? path))
            return Pictures.Get(path);
        if (!figures.TryGetValue(name, out string? figure))
        {
            Log.WarnOnce($"No portrait of \"{name}\"");
            return null;
        }
        var parts = figure.Split('/');
        var model = RigModels.Get($"{Figures}/{parts[0]}");
        return (parts.Length > 1 ? model.FindSkin(parts[1]) : model.Skins[0])?.Portrait;
    }
}
