// The interiors of the town's buildings; each is a full-screen menu.
static class BuildingInterior
{
    // The backdrops are rasterised after all other pictures.
    const int BackdropPriority = 9;

    /// <summary>
    /// The tavern is tested first and needs no "interior" entry. A building with neither gets no
    /// room, and Find then returns null for it.
    /// </summary>
    public static SceneObject CreateAll(TownMap map)
    {
        var interiors = new SceneObject("Interiors", Place.Fill());
        foreach (var building in map.Buildings)
            if (building["name"].Text == "tavern")
                interiors.Add(TavernScreen.Create());
            else if (building["interior"].Exists)
                interiors.Add(TrainingHouse(building));
        return interiors;
    }

    /// <summary>
    /// Create names each room after its building, and that name is what is compared here. The
    /// result is null without a TownController or without such a room.
    /// </summary>
    public static SceneObject? Find(string building) =>
        TownController.instance?.buildingInteriorMenusParent.Children.FirstOrDefault(interior => interior.Name == building);

    /// <summary>
    /// Does nothing for a building without a room.
    /// </summary>
    public static void Enter(string building) => Find(building)?.Find<Menu>()!.ShowMenu();

    public static Picture BackdropOf(string building) => Pictures.Get($"art/town/interiors/{building}.svg");

    /// <summary>A room's picture, which covers the screen, and its sounds. It is rasterised ahead of time.</summary>
    public static SceneObject CreateBackdrop(string building)
    {
        var backdrop = BackdropOf(building);
        // The factor for each axis by which the picture must grow to fill the screen. The larger
        // one is used, so that no edge stays bare: 1280×720 on a screen of 1920×1200 gives 1.5 and
        // 1.67, and the picture is drawn at 1.67, about 2133×1200.
        var screen = Host.Current.ScreenSize / backdrop.Size;
        backdrop.DrawAhead(MathF.Max(screen.X, screen.Y), BackdropPriority);
        // The fixed size is only a starting point, which CoversScreen scales up or down to cover
        // the parent.
        return new("Backdrop", Place.Center(1280, 720)) { new Image(backdrop), new CoversScreen(), new RoomAmbience(building) };
    }

    /// <summary>A room with backdrop, title, back button and purse. <c>content</c> is placed on the whole screen.</summary>
    public static SceneObject Create(string building, Menu menu, string titleTerm, params SceneObject[] content)
    {
        menu.isFullScreen = true;
        // The menu keeps the same button that is placed in the header below. It ends at 20 + 54 =
        // 74, which leaves 18 units before the title.
        menu.closeButton = Buttons.Icon("back", Place.Left(20, 0, 54, 54), menu.CloseMenu);
        var title = Texts.Title("", Place.Fill(92, 0, 400, 0));
        // With an empty term the label stays empty and the caller has to see to it, as
        // TrainingHouse does by passing the label on as `titleText`.
        if (titleTerm != "")
            title.Add(new Translated(titleTerm, words => title.Label.Text = words.ToUpperInvariant()));
        var interior = new SceneObject(building, Place.Fill())
        {
            menu,
            new Animator { Start = "Enter", States = { new("Enter", 0.2f) { { "", Aspect.Alpha, 0, 1, Ease.Out } } } },
            new Image { Color = Palette.Night },
            CreateBackdrop(building),
            content,
            new SceneObject("Header", Place.TopStrip(78))
            {
                new Image { Color = Palette.Header },
                title,
                menu.closeButton,
                Purse.Create(),
            },
        };
        // Rooms are built hidden, so the components inside, such as RoomAmbience, do not act until
        // the room is opened.
        interior.Active = false;
        return interior;
    }

    /// <summary>
    /// Builds the locked and the open version of the room together. UnlockableBuildingInterior gets
    /// both lists and can switch between them without building anything anew.
    /// </summary>
    static SceneObject TrainingHouse(Json building)
    {
        string name = building["name"].Text!;
        var news = Signs.Ribbon("gold", "", Place.Fill());
        // Played, it fades the ribbon in for 0.3 s, holds it until 1.1 s and has it gone at 1.6 s.
        // It must be a part of the ribbon itself, since its tracks act on the object that holds
        // it.
        var nowOpen = ShowBriefly(0.8f);
        var locked = LockedRoom.Create(name);
        var room = TrainingRoom.Create(name);
        var ribbon = new SceneObject("News", Place.Center(320, -298, 600, 54))
        {
            nowOpen,
            new Group { BlocksInput = false },
            news,
        };
        var interior = Create(name, new Menu(), "", room, locked, ribbon);
        // Added only now because it needs the title label from the header, which exists once
        // Create has returned.
        interior.Add(
            new UnlockableBuildingInterior
            {
                buildingName = name,
                thingsToShowWhenLocked = [locked],
                thingsToShowWhenUnLocked = [room],
                titleText = interior.FindChild("Header")!.Label,
                nowOpenText = news.Label,
                nowOpen = nowOpen,
                panel = locked.Find<UnlockBuildingPanel>()!,
                place = new(building["x"].Number, building["y"].Number),
            }
        );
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
}
