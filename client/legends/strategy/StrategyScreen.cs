/// <summary>
/// Builds the strategy window: the map with its buildings and lane spots on one side, the roster of
/// legends above the RESET button on the other. Create hands the spots, the map, the roster's
/// content and the note for an empty roster to StrategyMenu, which does the dragging and placing.
/// The spots join the map while the menu's initializer runs, and the menu measures a drop by their
/// offsets from the map's centre.
/// </summary>
static class StrategyScreen
{
    const float MapWidth = 770,
        MapHeight = 520,
        RosterWidth = 366;

    public static SceneObject Create()
    {
        var battlefield = new Image(BattlefieldScenery.Map());
        // The battlefield is inset by 5 on each side, and the frame comes after it so as to lie in
        // front of its edge.
        var map = new SceneObject("Map", Place.Center(MapWidth, MapHeight))
        {
            new SceneObject("Battlefield", Place.Fill(5, 5, 5, 5)) { battlefield, Buildings() },
            new SceneObject("Frame", Place.Fill()) { Kit.Piece("map-frame") },
        };
        // Adds a spot to the map and returns its component. Offsets count from the centre, so they
        // have to stay within 385 by 260, half the map. The spots for adc and sup are 88 apart,
        // less than twice the menu's snap distance of 70, so between them the nearer one wins.
        StrategySpot Spot(string lane, float x, float y)
        {
            var spot = StrategySpot.Create(lane, new(x, y));
            map.Add(spot);
            return spot.Find<StrategySpot>()!;
        }

        var roster = Lists.Grid(
            Place.Fill(Space.Large, Space.Medium, Space.Small, Space.Medium),
            StrategyPortrait.Size,
            StrategyPortrait.Size
        );
        var empty = ListNotes.Empty("All your legends are on the map.");
        // The instance is read at the press, because the menu is created only further down.
        var reset = Buttons.Second("RESET", Place.Center(RosterWidth, 58), () => StrategyMenu.instance!.Reset());
        var side = Stacks.Column(
            "Legends",
            Place.Right(0, 0, RosterWidth, 570),
            Space.Medium,
            new SceneObject("Roster", Place.Center(RosterWidth, 0)) { Kit.Piece("panel-inset"), roster, empty }.Tall(),
            reset
        );
        var menu = new SceneObject("Strategy", Place.Fill())
        {
            new StrategyMenu
            {
                title = "STRATEGY",
                TopButton = Spot("top", 0, 192),
                MidButton = Spot("mid", 0, 0),
                JunButton = Spot("jun", -120, 84),
                AdcButton = Spot("adc", 44, -173),
                SupButton = Spot("sup", -44, -173),
                Map = map,
                mapPicture = battlefield.Picture!,
                Roster = roster.FindChild("Content")!,
                emptyRosterNote = empty,
            },
            side,
            Texts.Caption(
                "Drag legends onto the lanes to try out a line-up. Your loadout stays as it is.",
                Place.BottomLeft(0, 8, MapWidth, 24),
                TextAlign.Center,
                size: 16
            ),
            // last, so that a dragged portrait is in front of the roster
            new SceneObject("Board", Place.TopLeft(0, 0, MapWidth, MapHeight)) { map },
        };
        return Frames.Window("Strategy", 1200, 680, "strategy", menu);
    }

    // The cores and towers, which show whose half is whose.
    static SceneObject[] Buildings()
    {
        var map = new BattlefieldMap();
        // The name decides the look: "core" at its start gives the larger icon, "-own" at its end
        // the own side's colour, and any other ending the foe's.
        SceneObject Mark(string building, Vector2 place)
        {
            bool isCore = building.StartsWith("core");
            // The place as a fraction of the battlefield's area, so that the mark stays on its
            // spot whatever the size of the picture. In an area from -50 to 50, a place at 25
            // gives (25 + 50) / 100 = 0.75.
            var anchor = (place - map.Area.Min) / map.Area.Size;
            var mark = Kit.Icon(
                isCore ? "map-core" : "map-tower",
                new()
                {
                    AnchorMin = anchor,
                    AnchorMax = anchor,
                    Size = new(isCore ? 52 : 28),
                }
            );
            mark.Image.Color = building.EndsWith("-own") ? SideTint.Own : Palette.Foe;
            return mark;
        }
        // The part before the first dash has to be exactly "core" or "tower"; other buildings get
        // no mark.
        return
        [
            .. from building in map.Buildings
            where building.Name.Split('-')[0] is "core" or "tower"
            select Mark(building.Name, building.Place),
        ];
    }
}
