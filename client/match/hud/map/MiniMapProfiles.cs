/// The icons on the small map: legends by their faces, towers and bases by signs in the colour of their side.
public class MiniMapProfiles : Component
{
    const float LegendSize = 22,
        TowerSize = 16,
        BaseSize = 24;

    public Color allyTint = "#2FA8FF",
        enemyTint = "#FF5A4D";

    public required MiniMap map;

    /// What moves lies over what stands.
    public required SceneObject legends,
        buildings;

    /// What has the colour of the unit's side, by unit id.
    readonly Dictionary<int, Image> unitsToProfiles = [];

    public void InjectPossibleNewProfile(Unit unit)
    {
        if (!unit.HasMiniMapProfile() || unitsToProfiles.ContainsKey(unit.id))
            return;
        var icon = unit.isChampion ? Face(unit) : Sign(unit);
        (unit.isChampion ? legends : buildings).Add(icon);
        unitsToProfiles[unit.id] = icon.Find<Image>()!;
    }

    static SceneObject Face(Unit unit) =>
        new(unit.unitName ?? "Legend", Place.Center(LegendSize, LegendSize))
        {
            new Image(Kit.PieceNamed("toggle-knob")) { IsTouchable = false },
            new SceneObject("Face", Place.Fill(3, 3, 3, 3)) { new Image { Picture = AssetCache.GetMiniMapProfile(unit.TunedClass), IsTouchable = false } },
        };

    static SceneObject Sign(Unit unit)
    {
        float size = unit.IsNexus() ? BaseSize : TowerSize;
        return new(unit.unitName ?? "Building", Place.Center(size, size))
        {
            new Image { Picture = AssetCache.GetMiniMapProfile(unit.TunedClass), IsTouchable = false },
        };
    }

    /// Who is gone may come back.
    protected override void LateStep()
    {
        foreach (var (id, icon) in unitsToProfiles)
        {
            var unit = Game.FindUnit(id);
            icon.Owner.Active = unit is { isDead: false };
            if (unit == null)
                continue;
            icon.Color = unit.isOwnedByUser ? allyTint : enemyTint;
            icon.Owner.Place!.Offset = map.ToMap(unit.position);
        }
    }
}
