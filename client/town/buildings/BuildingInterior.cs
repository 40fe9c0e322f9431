// The interiors of the town's buildings; each is a full-screen menu.
static class BuildingInterior
{
    // The backdrops are rasterised after all other pictures.
    const int BackdropPriority = 9;

    public static SceneObject CreateAll(TownMap map)
    {
        var interiors = new SceneObject("Interiors", Place.Fill());
        foreach (var building in map.Buildings)
            if (building["interior"].Exists)
                interiors.Add(Create(building));
        return interiors;
    }

    public static void Enter(string building)
    {
        foreach (var interior in TownController.instance!.buildingInteriorMenusParent.Children)
            if (interior.Name == building)
                interior.Find<Menu>()!.ShowMenu();
    }

    static SceneObject Create(Json building)
    {
        string name = building["name"].Text!;
        var menu = new Menu { isFullScreen = true };
        menu.closeButton = Buttons.Icon("back", Place.TopLeft(20, 12, 54, 54), menu.CloseMenu);
        var title = Texts.Title("", Place.TopStrip(78, 92, 92));
        var news = Signs.Ribbon("gold", "", Place.Fill());
        var nowOpen = ShowBriefly(1.6f);
        var locked = LockedRoom.Create(name);
        var room = new SceneObject("Room", Place.Fill()) { RoomNote.Create(name) };
        var backdrop = Pictures.Get($"art/town/interiors/{building["interior"].Text}.svg");
        var screen = Host.Current.ScreenSize / backdrop.Size;
        _ = backdrop.Prepare(MathF.Max(screen.X, screen.Y), BackdropPriority);
        var interior = new SceneObject(name, Place.Fill())
        {
            menu,
            new Animator { Start = "Enter", States = { new("Enter", 0.2f) { { "", Aspect.Alpha, 0, 1, Ease.Out } } } },
            new UnlockableBuildingInterior
            {
                buildingName = name,
                thingsToShowWhenLocked = [locked],
                thingsToShowWhenUnLocked = [room],
                titleText = title.Label,
                nowOpenText = news.Label,
                nowOpen = nowOpen,
                panel = locked.Find<UnlockBuildingPanel>()!,
                place = new(building["x"].Number, building["y"].Number),
                ambience = AmbienceOf(name),
            },
            new Image { Color = Palette.Night },
            new SceneObject("Backdrop", Place.Center(1280, 720)) { new Image(backdrop), new CoversScreen() },
            room,
            locked,
            new SceneObject("News", Place.Center(0, 40, 660, 54)) { nowOpen, news },
            new SceneObject("Header", Place.TopStrip(78)) { new Image { Color = Palette.Header } },
            title,
            menu.closeButton,
        };
        interior.Active = false;
        return interior;
    }

    // An animator that hides its object, except for about `seconds` each time "Fade" is played.
    public static Animator ShowBriefly(float seconds) =>
        new()
        {
            Start = "Hidden",
            States =
            {
                new("Hidden") { { "", Aspect.Alpha, 0 } },
                new("Fade", seconds + 0.8f)
                {
                    { "", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.3f },
                    { "", Aspect.Alpha, 1, 0, Ease.In, seconds + 0.3f },
                },
            },
        };

    static TownSounds.AmbienceType AmbienceOf(string building) =>
        building switch
        {
            "smithy" => TownSounds.AmbienceType.Blacksmith,
            "tavern" => TownSounds.AmbienceType.Market,
            _ => TownSounds.AmbienceType.Silence,
        };
}
