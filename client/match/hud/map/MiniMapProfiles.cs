// The minimap's icons: portraits for legends, team-coloured symbols for towers and bases.
public class MiniMapProfiles : Component
{
    const float LegendSize = 27,
        TowerSize = 17,
        BaseSize = 27;

    public Color allyTint = "#2FA8FF",
        enemyTint = Palette.Foe;

    public required MiniMap map;

    // The icons' parents. Legends are drawn above buildings.
    public required SceneObject legends,
        buildings;

    // By unit id. `Tinted` is the image that takes the team colour.
    readonly Dictionary<int, (SceneObject Icon, Image Tinted)> unitsToProfiles = [];

    public void InjectPossibleNewProfile(Unit unit)
    {
        if (!unit.HasMiniMapProfile() || unitsToProfiles.ContainsKey(unit.id))
            return;
        var icon = unit.isChampion ? Face(unit) : Sign(unit);
        (unit.isChampion ? legends : buildings).Add(icon);
        unitsToProfiles[unit.id] = (icon, icon.FindAllBelow<Image>()[^1]);
    }

    // The portrait is cropped to the head, and the ring covers its corners.
    static SceneObject Face(Unit unit)
    {
        const float inside = 0.68f * LegendSize,
            portrait = 1.2f * inside;
        var face = new Image { Picture = unit.Portrait, IsTouchable = false };
        return new(unit.unitName ?? "Legend", Place.Center(LegendSize, LegendSize))
        {
            new SceneObject("Inside", Place.Center(inside, inside))
            {
                new Image { Color = Palette.Second, IsTouchable = false },
                new Clip(),
                new SceneObject("Face", Place.Center(portrait, portrait)) { face },
            },
            new SceneObject("Ring", Place.Fill()) { new Image(Kit.PieceNamed("map-ring")) { IsTouchable = false } },
        };
    }

    static SceneObject Sign(Unit unit)
    {
        float size = unit.IsNexus() ? BaseSize : TowerSize;
        return new(unit.unitName ?? "Building", Place.Center(size, size))
        {
            new Image { Picture = AssetCache.GetMiniMapProfile(unit.TunedClass), IsTouchable = false },
        };
    }

    // The icons of units out of sight are only hidden, because the units may return.
    protected override void LateStep()
    {
        var selected = UserInterface.instance?.selectedUnit;
        foreach (var (id, (icon, tinted)) in unitsToProfiles)
        {
            var unit = Game.FindUnit(id);
            icon.Active = unit is { isDead: false, Hidden: false };
            if (unit == null)
                continue;
            bool isChosen = unit == selected && unit is { isChampion: true, isOwnedByUser: true };
            tinted.Color =
                isChosen ? Palette.Gold
                : unit.isOwnedByUser ? allyTint
                : enemyTint;
            icon.Place!.Offset = map.ToMap(unit.position);
            if (isChosen && icon != legends.Children[^1])
                icon.SiblingIndex = legends.Children.Count - 1; // on top of the other icons
        }
    }
}
