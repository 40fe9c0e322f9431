// Builds what lies under "PlatformUnits/": the legends' models for menus, and the badge that their cards wear.
static class PlatformUnitTemplates
{
    public const string Folder = "PlatformUnits/",
        LoadoutBadge = Folder + "InCurrentLoadout";

    // "PlatformUnits/fighter" is a figure in its usual skin, "PlatformUnits/fighter/BlackKnight" in another.
    public static SceneObject? Create(string path)
    {
        if (path == LoadoutBadge)
            return CreateBadge();
        string[] names = path.Split('/', 3);
        string? skin = names.ElementAtOrDefault(2);
        if (RigOf(path) is not { } rig || skin != null && RigModels.Get(rig).FindSkin(skin) == null)
            return null;
        var graphic = new FigureImage(rig, skin);
        return new(names[1], Place.Center(0, 0))
        {
            graphic,
            new PlatformUnit { skeletonGraphic = graphic },
            new PlatformUnitData { isLegendary = IsLegendary(names[1], skin) },
            new SetPlatformUnitShadow(),
        };
    }

    // The folder of the model's figure, if there is one.
    public static string? RigOf(string path) =>
        AssetCache.Figures + path.Split('/')[1] is var rig && Resources.Exists($"{rig}/rig.json") ? rig : null;

    // In game units.
    public static float HeightOf(Skeleton figure) => figure.FindBone("top")?.Position.Y ?? figure.Model.Box.Top;

    static bool IsLegendary(string unit, string? skin) =>
        State.skins.t.Skins?.Find(known => known.Unit == unit && known.Prefab == skin)?.Rarity == "legendary";

    // A tag on the card's upper edge. The card writes the lane's title over it.
    static SceneObject CreateBadge() =>
        new("InCurrentLoadout", Place.Fill())
        {
            new SceneObject("Tag", Place.Top(0, -9, 98, 26)) { Kit.Piece("name-tag"), Kit.Icon("lane-mid", Place.Left(-12, 0, 26, 26)) },
        };
}
