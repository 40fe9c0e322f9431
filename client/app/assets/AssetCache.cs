// Pictures, colours and models by the names that the tuning tables and the servers use. Unknown names give null.
public static partial class AssetCache
{
    static readonly AssetCacheStaticSpriteList inventory = new("art/icons/items"),
        statusEffects = new("art/icons/effects"),
        inAppPurchaseIcons = new("art/stage/store"),
        spellIcons = new("art/icons/spells"),
        attributeIcons = new("art/icons/attributes", "attribute_"),
        masteryIcons = new("art/icons/attributes", "mastery_"),
        statIcons = new("art/icons/attributes", "stat_");

    // Interface icons by command name.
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

    static readonly Lazy<StatColor[]> statIconColours = new(() => ReadColours("stat", (name, color) => new StatColor(name, color)));
    static readonly Lazy<MasteryColor[]> masteryColours = new(() => ReadColours("mastery", (name, color) => new MasteryColor(name, color)));

    static readonly Lazy<Picture> whiteSquare = new(() =>
    {
        const int size = 100;
        var texture = new PixelTexture(size, size);
        texture.Fill(Color.White);
        texture.Apply();
        return texture.Cut(0, 0, size, size, Vector2.Zero);
    });

    // The template of a portrait on the strategy board.
    public static SceneObject strategyMapProfileButton => field ??= StrategyPortrait.Create();

    // The portrait of a unit type. Some buildings look different on the enemy's side.
    public static Picture? GetProfile(string? name, bool isOwn = true) => Portraits.Find(name, isOwn);

    // The portrait of a legend in its current skin.
    public static Picture? GetProfile(Champion? legend) => Portraits.Find(GetPathOfLegendPrefab(legend));

    // The unit type's portrait for the minimap, or else its usual one.
    public static Picture? GetMiniMapProfile(string? name) =>
        GetProfile(Portraits.Contains(Portraits.MiniMap + name) ? Portraits.MiniMap + name : name);

    // By the item's "prefab"; "Unknown" is the icon for items hidden from the player.
    public static Picture? GetInventory(string? prefab) => inventory.Get(prefab);

    // Falls back to a white square.
    public static Picture GetStatusEffect(string effect) => statusEffects.Get(effect) ?? whiteSquare.Value;

    // Names look like "fighter_shieldBash", or "Legend_haste" for a spell that any legend can have.
    public static Picture? GetSpellIcon(string? name) => spellIcons.Get(name);

    public static Picture? GetAttributeIcon(string? attribute) => attributeIcons.Get(attribute);

    public static Picture? GetMasteryIcon(string? mastery) => masteryIcons.Get(mastery);

    public static Picture? GetStatIcon(string? stat) => statIcons.Get(stat);

    public static Picture? GetCommandIcon(string? command) =>
        command != null && commandIcons.TryGetValue(command, out string? icon) ? Kit.IconNamed(icon) : null;

    // By a product's id or a coin pack's "icon".
    public static Picture? GetInAppPurchaseIcon(string? icon) => inAppPurchaseIcons.Get(icon);

    // White if the name is unknown.
    public static Color GetStatIconColour(string? stat)
    {
        foreach (var known in statIconColours.Value)
            if (known.name == stat)
                return known.color;
        return Color.White;
    }

    public static Color GetMasteryColour(string? mastery)
    {
        foreach (var known in masteryColours.Value)
            if (known.name == mastery)
                return known.color;
        return Color.White;
    }

    static T[] ReadColours<T>(string kind, Func<string, Color, T> create) =>
        [
            .. Resources
                .ReadJson("art/icons/attributes.json")
                .Items.Where(entry => entry["kind"].Text == kind)
                .Select(entry => create(entry["key"].Text!, entry["color"].Text!)),
        ];
}
