// The windows of training: the choice of legend, the choice of what to untrain, a running training and its result.
static class TrainingScreen
{
    const float KeeperWidth = 440,
        NoteHeight = 108;

    /// <summary>
    /// The untrain window comes first because the picker and the result window both need its menu,
    /// and they must share that one instance. The search includes inactive objects, so it does not
    /// depend on the window being open.
    /// </summary>
    public static SceneObject[] Create()
    {
        var untrain = TrainUntrainScreen.Create();
        var choice = untrain.FindBelow<TrainUntrainMenu>(withInactive: true)!;
        return [Picker(choice), untrain, TrainingProgressScreen.Create(), TrainingFinalizeScreen.Create(choice)];
    }

    /// <summary>
    /// Lays out the house with its keeper and note on the left and the list of legends on the
    /// right, which takes the width that is left.
    /// </summary>
    static SceneObject Picker(TrainUntrainMenu choice)
    {
        var list = Lists.Column(Place.Fill(10, 8, 8, 6));
        // Ends 108 - 16 = 92 above the bottom, so the picture runs 16 behind the top of the note
        // and leaves no gap. The clip is needed because each room's backdrop is 1280 wide and this
        // panel only 440.
        var keepers = new SceneObject("Keepers", Place.Fill(4, 4, 4, NoteHeight - 16)) { new Clip() };
        // Every house gets its corner in advance, in the same place and named after the building,
        // by which it can be found.
        foreach (string building in Keeper.TrainingHouses)
            keepers.Add(KeeperAtWork(building));
        var description = Texts.Body("", Place.TopStrip(44, Space.Large, Space.Large), TextAlign.Center, size: 15);
        description.Place!.Offset = new(0, -8);
        var primary = StatTag();
        var secondary = StatTag();
        var note = new SceneObject("Note", Place.Bottom(0, 0, KeeperWidth, NoteHeight))
        {
            Kit.Piece("panel"),
            description,
            Stacks.Row("Stats", Place.Bottom(0, Space.Medium, KeeperWidth - 24, 40), Space.Small, primary, secondary),
        };
        var menu = new SceneObject("Training", Place.Fill())
        {
            new SceneObject("House", Place.Center(KeeperWidth, 0)) { Kit.Piece("panel-inset"), keepers, note }.Tall(),
            new SceneObject("Legends", Place.Center(0, 0)) { Kit.Piece("panel-inset"), list }
                .Wide()
                .Tall(),
            new Row { Spacing = Space.Large },
        };
        var frame = Frames.Window("Training", 1178, 642, "training", menu);
        // Added only after the frame exists, because the menu needs the image in the frame's
        // header. The content is already inside the frame by then.
        menu.Add(
            new TrainingMenu
            {
                subtitle = "Train",
                shouldLocalizeTitle = false,
                scrollRect = list.Find<ScrollView>()!,
                cards = new(list, TrainingCard.Create),
                featureImage = frame.Find<OverlayMenu>()!.headerTransform!.Image,
                statDescription = description.Label,
                primaryStat = primary.Label,
                primaryStatImage = primary.FindChild("Icon")!.Image,
                secondaryStat = secondary.Label,
                secondaryStatImage = secondary.FindChild("Icon")!.Image,
                buildingCharactersTransform = keepers,
                trainUntrainMenu = choice,
            }
        );
        frame.Find<OverlayMenu>()!.titleText!.Outline = 2.6f;
        return frame;
    }

    // The keeper at work, in front of the middle of its room.
    static SceneObject KeeperAtWork(string building)
    {
        var corner = new SceneObject(building, Place.Fill())
        {
            new SceneObject("Room", Place.Bottom(0, -110, 1280, 720))
            {
                new Image(BuildingInterior.BackdropOf(building)) { Color = "#BDB4D6" },
            },
            new SceneObject("Floor", Place.Bottom(0, 38, 0, 0)) { Keeper.CreateFigure(building) },
        };
        // The corners lie on top of each other, so all start hidden and whoever picks a house has
        // to switch its corner on and the previous one off.
        corner.Active = false;
        return corner;
    }

    /// <summary>
    /// Picker takes the tag's text through its label and the picture through the child named
    /// "Icon", so that name must stay. Being wide, two tags share the row between them.
    /// </summary>
    static SceneObject StatTag() =>
        new SceneObject("Stat", Place.Center(0, 40))
        {
            Kit.Piece("panel-inset"),
            TrainingParts.Icon(Place.Left(Space.Small, 0, 26, 26)),
            Texts.Name("", Place.Fill(36, 0, Space.Small, 0), TextAlign.Center, size: 15),
        }.Wide();
}
