using Quorvale;
using Quorvale.Api.Model;

/// Pictures and templates by name.
public class AssetCache : Component
{
    public static SceneObject? GetUnit(string prefab) => UnitTemplates.Create(prefab);

    public static SceneObject? GetLegendPrefab(Champion champion, string? directoryOverride = null) =>
        GetLegendPrefabBasic(GetPathOfLegendPrefab(champion, directoryOverride));

    public static void GetLegendPrefabAsync(Champion champion, Action<SceneObject?> callback) => callback(GetLegendPrefab(champion));

    public static SceneObject? GetLegendPrefabBasic(string prefab) => UnitTemplates.Create(prefab);

    /// The legend's class and the skin that it wears, or its plain look.
    public static string GetPathOfLegendPrefab(Champion champion, string? directoryOverride = null)
    {
        var skin = State.skins.t.Skins?.Find(skin => skin.Key == champion.CurrentSkin);
        if (skin != null)
            return $"{directoryOverride ?? champion.ChampionClass}/{skin.Prefab}";
        return directoryOverride != null ? $"{directoryOverride}/default" : Tuner.GetUnitParameter(champion.ChampionClass ?? "", "prefab").Text ?? "";
    }

    public static Picture? GetProfile(string? unitClass) => null;

    public static Picture? GetInventory(string? prefab) => null;

    public static Picture? GetStatusEffect(string? effect) => null;

    public static Picture? GetCommandIcon(string? command) => null;
}
