namespace Quorvale.Api.Model;

public class Skin : ApiRecord, ILook
{
    public string? Name { get; set; }
    public string? Key { get; set; }
    public string? Description { get; set; }

    // The unit type that can wear it.
    public string? Unit { get; set; }

    // In gems.
    public int? Cost { get; set; }

    // Name of the model within its unit type's folder.
    public string? Prefab { get; set; }

    public bool? IsLive { get; set; }
    public bool? IsOnlyInSeasons { get; set; }

    // "rare", "epic", "legendary" or null.
    public string? Rarity { get; set; }

    public static Skin? GetSkin(string name) => State.skins.t.Skins?.Find(skin => skin.Name == name);

    public static Skin? GetSkinByKey(string? key) => State.skins.t.Skins?.Find(skin => skin.Key == key);

    // Null means the default skin, which every legend owns.
    public static bool IsOwnedByLegend(Champion legend, Skin? skin) => skin == null || legend.Skins?.Contains(skin.Key!) == true;

    public static bool IsEquipedByLegend(Champion legend, Skin? skin) =>
        skin == null ? legend.CurrentSkin is null or "" or ILook.Default : legend.CurrentSkin == skin.Key;
}
