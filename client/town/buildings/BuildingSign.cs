// The name tag above a building: its title and icon, or a lock while it is locked.
sealed class BuildingSign
{
    public readonly SceneObject tag,
        icon,
        lockIcon;
    public readonly TownTextOverlay text;

    // In front of everything in the street.
    const int Layer = 10;

    public BuildingSign(TownMap map, Json building)
    {
        var foot = new Vector2(building["x"].Number, building["y"].Number);
        var tip = (foot + TownMap.Point(building["tag"])) / UnitOn(map);
        string sign = building["icon"].Text!;
        tag = Signs.NameTag(sign, "", Place.Center(tip.X, tip.Y, 0, 0));
        tag.Name = building["name"].Text!;
        var plate = tag.FindChild("Plate")!;
        icon = plate.FindChild(sign)!;
        plate.Add(lockIcon = Kit.Icon("lock", Place.Center(28, 28)));
        lockIcon.SiblingIndex = 0;
        text = new()
        {
            text = plate.Label,
            plate = plate,
            focusPosition = foot,
            centerCircleWhereAlwaysVisible = 0.9f,
            centerCircleWhereInVisible = 1.05f,
        };
        tag.Add(text);
        if (Keeper.TrainingHouses.Contains(tag.Name))
            tag.Add(TrainingPreviewsOnBuilding.Create(tag.Name, Place.Center(0, -40, 160, 64)));
        tag.Add(new QuorvaleButton(TownDoors.Of(building)));
        tag.Add(new DragsTown());
    }

    // The canvas that holds all signs.
    public static SceneObject CreateBoard(TownMap map)
    {
        var board = new SceneObject("Signs", Place.Center(0, 0)) { new Canvas(CanvasKind.World) { Layer = Layer } };
        board.LocalScale = new(UnitOn(map));
        return board;
    }

    // Game units per canvas unit, chosen so that at normal zoom the signs match the rest of the interface.
    static float UnitOn(TownMap map) => map.CameraWidth / 1280;
}
