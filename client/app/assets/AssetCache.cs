// Pictures, colours and models by the names that the tuning tables and the servers use. An unknown name gives nothing.
public static partial class AssetCache
{
    static readonly AssetCacheStaticSpriteList inventory = new("art/icons/items"),
        statusEffects = new("art/icons/effects"),
        spellIcons = new("art/icons/spells"),
        attributeIcons = new("art/icons/attributes", "attribute_"),
        masteryIcons = new("art/icons/attributes", "mastery_"),
        statIcons = new("art/icons/attributes", "stat_");

    // Icons of the interface by the command for which they stand.
    static readonly Dictionary<string, string> commandIcons = new()
    {
        ["Lane"] = "lane-mid",
        ["LaneTop"] = "lane-top",
        ["LaneMid"] = "lane-mid",
        ["LaneBot"] = "lane-bottom",
        ["LaneJungle"] = "jungle",
        ["LaneDefend"] = "home",
        ["Gank"] = "swords",
        ["RiverObjective"] = "river",
        ["StanceAggressive"] = "swords",
        ["StanceNeutral"] = "stance-neutral",
        ["StanceDefensive"] = "shield",
        ["Stance_swords"] = "swords",
        ["Stance"] = "stance-neutral",
        ["Stance_shield"] = "shield",
    };

    static readonly Lazy<Dictionary<string, Color>> statIconColours = new(() => ReadColours("stat")),
        masteryColours = new(() => ReadColours("mastery"));

    static readonly Lazy<Picture> whiteSquare = new(() =>
    {
        const int size = 100;
        var texture = new PixelTexture(size, size);
        texture.Fill(Color.White);
        texture.Apply();
        return texture.Cut(0, 0, size, size, Vector2.Zero);
    });

    // The face of a unit type.
    public static Picture? GetProfile(string? name) => Portraits.Find(name);

    // What stands for it on the small map: buildings have signs to be coloured, others their face.
    public static Picture? GetMiniMapProfile(string? name) =>
        name switch
        {
            "tower" or "goblinTower" => Kit.IconNamed("map-tower"),
            "nexus" => Kit.IconNamed("map-core"),
            _ => GetProfile(name),
        };

    // By the item's "prefab"; "Unknown" for those that a player must not see.
    public static Picture? GetInventory(string? prefab) => inventory.Get(prefab);

    // Something is there for every effect.
    public static Picture GetStatusEffect(string effect) =>
        statusEffects.Get(Tuner.data["effects"][effect]["icon"].Text ?? effect) ?? whiteSquare.Value;

    // "fighter_shieldBash", or "Legend_haste" for one that all legends can have.
    public static Picture? GetSpellIcon(string? name)
    {
        if (name?.Split('_') is [var owner, var spell] && Tuner.data["units"][owner][spell]["icon"].Text is { } icon)
            name = $"{owner}_{icon}";
        return spellIcons.Get(name);
    }

    public static Picture? GetAttributeIcon(string? attribute) => attributeIcons.Get(attribute);

    public static Picture? GetMasteryIcon(string? mastery) => masteryIcons.Get(mastery);

    public static Picture? GetStatIcon(string? stat) => statIcons.Get(stat);

    public static Picture? GetCommandIcon(string? command) =>
        command != null && commandIcons.TryGetValue(command, out string? icon) ? Kit.IconNamed(icon) : null;

    // A template of what to show for a pack of the store.
    public static SceneObject? GetInAppPurchaseIcon(string? icon) => icon == null ? null : PackPictures.Find(icon);

    // White for an unknown one.
    public static Color GetStatIconColour(string? stat) => statIconColours.Value.GetValueOrDefault(stat ?? "", Color.White);

    public static Color GetMasteryColour(string? mastery) => masteryColours.Value.GetValueOrDefault(mastery ?? "", Color.White);

    static Dictionary<string, Color> ReadColours(string kind) =>
        Resources
            .ReadJson("art/icons/attributes.json")
            .Items.Where(entry => entry["kind"].Text == kind)
            .ToDictionary(entry => entry["key"].Text!, entry => (Color)entry["color"].Text!);
}
