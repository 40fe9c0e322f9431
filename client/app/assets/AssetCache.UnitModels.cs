// Models of units. Each is built once as a template that callers clone.
public static partial class AssetCache
{
    public const string Figures = "art/characters/";

    // Receives null if there is no such model.
    public delegate void LoadGameObjectAsyncResult(SceneObject? template);

    static readonly Answers answers = new();

    static AssetCacheStaticGameObjectList units => field ??= new(UnitTemplates.Create);

    static AssetCacheStaticGameObjectList platformUnits => field ??= new(PlatformUnitTemplates.Create);

    // A battlefield model, by the name of its template.
    public static SceneObject? GetUnit(string? prefab) => units.Get(prefab);

    public static SceneObject? GetLegendPrefabBasic(string? prefab) => GetUnit(prefab);

    // The model in the legend's current skin.
    public static SceneObject? GetLegendPrefab(Champion? champion, string? directoryOverride = null) =>
        GetUnit(GetPathOfLegendPrefab(champion, directoryOverride));

    public static void GetLegendPrefabAsync(Champion champion, LoadGameObjectAsyncResult callback)
    {
        string? path = GetPathOfLegendPrefab(champion);
        void Answer() => callback(GetUnit(path));
        if (path == null || !ReadFigure(PlatformUnitTemplates.Folder + path, units.HasBuilt(path), Answer))
            Answer();
    }

    // Legends have a model for each skin, such as "fighter/BlackKnight"; some have further models in a separate folder.
    public static string? GetPathOfLegendPrefab(Champion? champion, string? directoryOverride = null) =>
        champion != null && Skin.GetSkinByKey(champion.CurrentSkin) is { } skin
            ? $"{directoryOverride ?? champion.ChampionClass}/{skin.Prefab}"
        : directoryOverride != null ? directoryOverride + "/default"
        : UsualModelOf(champion);

    // A model for menus, in `skinToLoad` or else the legend's current skin. Null until the skins have been fetched.
    public static SceneObject? GetLegendUIPrefab(Champion champion, Skin? skinToLoad = null)
    {
        if (State.skins.t.Skins == null)
            return null;
        var skin = skinToLoad ?? Skin.GetSkinByKey(champion.CurrentSkin);
        return GetLegendUIPrefabSkinSelectMenu(champion, skin) ?? GetLegendUIPrefabSkinSelectMenu(champion, null);
    }

    // Calls back after it has returned, with null if the model does not exist. Until the skins have been fetched it never calls back.
    public static void GetLegendUIPrefabAsync(Champion champion, Skin? skinToLoad, LoadGameObjectAsyncResult callback)
    {
        if (State.skins.t.Skins == null)
            return;
        string? path = PathOfMenuModel(champion, skinToLoad ?? Skin.GetSkinByKey(champion.CurrentSkin));
        void Answer() => callback(GetPlatformUnit(path));
        if (path == null || !ReadFigure(path, platformUnits.HasBuilt(path), Answer))
            answers.After(0, Answer); // still before this frame is drawn, so that a card that reloads does not blink
    }

    // Reads a model's figure in the background, because that takes as long as several frames. Returns false if it need not be read.
    static bool ReadFigure(string path, bool isBuilt, Action whenRead)
    {
        if (isBuilt || !Host.Current.HasWindow || PlatformUnitTemplates.RigOf(path) is not { } rig)
            return false;
        Background.Run(() => RigModels.Get(rig), _ => whenRead());
        return true;
    }

    // A model for menus in the given skin; null means the default skin.
    public static SceneObject? GetLegendUIPrefabSkinSelectMenu(Champion champion, Skin? skin) =>
        GetPlatformUnit(PathOfMenuModel(champion, skin));

    // By its whole path: "PlatformUnits/fighter".
    public static SceneObject? GetPlatformUnit(string? path) => platformUnits.Get(path);

    static string? PathOfMenuModel(Champion champion, Skin? skin) =>
        (skin == null ? UsualModelOf(champion) : $"{champion.ChampionClass}/{skin.Prefab}") is { } name
            ? PlatformUnitTemplates.Folder + name
            : null;

    static string? UsualModelOf(Champion? champion) =>
        champion?.ChampionClass is { } unit ? Tuner.GetUnitParameter(unit, "prefab").Text : null;

    // Tells a unit which legend it shows, and in which skin.
    public static void SetLegendSkinIdentifiers(Champion? champion, SceneObject unit)
    {
        if (champion != null)
            unit.Find<Unit>()?.SetDictionaryIdentifiers(Skin.GetSkinByKey(champion.CurrentSkin)?.Name ?? "default", champion.ChampionClass);
    }

    // Owns the timed calls that deliver models.
    sealed class Answers : Component;
}
