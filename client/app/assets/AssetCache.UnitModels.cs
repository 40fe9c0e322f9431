using Quorvale;
using Quorvale.Api.Model;

// Models of units. Each is made once as a template, for others to clone.
public static partial class AssetCache
{
    public const string Figures = "art/characters/";

    // Gets nothing where there is no such model.
    public delegate void LoadGameObjectAsyncResult(SceneObject? template);

    static readonly Dictionary<string, SceneObject?> units = [],
        platformUnits = [];

    // One for the battlefield, by the name of its template.
    public static SceneObject? GetUnit(string? prefab) => Load(prefab, units, UnitTemplates.Create);

    public static SceneObject? GetLegendPrefabBasic(string? prefab) => GetUnit(prefab);

    // In the skin that the legend wears.
    public static SceneObject? GetLegendPrefab(Champion? champion, string? directoryOverride = null) =>
        GetUnit(GetPathOfLegendPrefab(champion, directoryOverride));

    public static void GetLegendPrefabAsync(Champion champion, LoadGameObjectAsyncResult callback) => callback(GetLegendPrefab(champion));

    // Legends have a model for each skin, "fighter/BlackKnight", and some have others in a folder of their own.
    public static string? GetPathOfLegendPrefab(Champion? champion, string? directoryOverride = null) =>
        champion != null && Skin.GetSkinByKey(champion.CurrentSkin) is { } skin
            ? $"{directoryOverride ?? champion.ChampionClass}/{skin.Prefab}"
        : directoryOverride != null ? directoryOverride + "/default"
        : UsualModelOf(champion);

    // One for menus: in the skin to be shown, else in the one that the legend wears. Nothing before the skins are known.
    public static SceneObject? GetLegendUIPrefab(Champion champion, Skin? skinToLoad = null)
    {
        if (State.skins.t.Skins == null)
            return null;
        var skin = skinToLoad ?? Skin.GetSkinByKey(champion.CurrentSkin);
        return GetLegendUIPrefabSkinSelectMenu(champion, skin) ?? GetLegendUIPrefabSkinSelectMenu(champion, null);
    }

    public static void GetLegendUIPrefabAsync(Champion champion, Skin? skinToLoad, LoadGameObjectAsyncResult callback)
    {
        if (State.skins.t.Skins != null)
            callback(GetLegendUIPrefab(champion, skinToLoad));
    }

    // In this skin, or without one in the look that every legend has.
    public static SceneObject? GetLegendUIPrefabSkinSelectMenu(Champion champion, Skin? skin) =>
        Load(skin == null ? UsualModelOf(champion) : $"{champion.ChampionClass}/{skin.Prefab}", platformUnits, CreatePlatformUnit);

    static string? UsualModelOf(Champion? champion) =>
        champion?.ChampionClass is { } unit ? Tuner.GetUnitParameter(unit, "prefab").Text : null;

    static SceneObject? Load(string? name, Dictionary<string, SceneObject?> known, Func<string, SceneObject?> create)
    {
        if (name == null)
            return null;
        if (known.TryGetValue(name, out var template))
            return template;
        try
        {
            return known[name] = create(name);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"Could not instantiate {name}", error);
        }
    }

    static SceneObject? CreatePlatformUnit(string name)
    {
        string figure = name.Split('/')[0];
        string? skin = name == figure ? null : name[(figure.Length + 1)..];
        if (!Resources.Exists($"{Figures}{figure}/rig.json") || skin != null && RigModels.Get(Figures + figure).FindSkin(skin) == null)
            return null;
        return new(figure, Place.Center(0, 0)) { new FigureImage(Figures + figure, skin) };
    }
}
