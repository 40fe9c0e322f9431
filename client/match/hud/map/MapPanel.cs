// Builds the minimap and the buttons beside it.
static class MapPanel
{
    // The width of the map's frame.
    const float Border = 6;

    /// <summary>
    /// Besides returning the tree, this sets game.miniMap, hud.miniMapProfiles and
    /// hud.rightHudPanel, so code that reads those must run after it.
    /// </summary>
    public static SceneObject Create(Hud hud, Game game)
    {
        // The buttons stand 8 units left of the map, which ends at 20 + 238 = 258 from the right,
        // and 56 apart. The pause menu and chat are looked up at the tap, so they may be created
        // later or be missing. The help button gets its action below, once the map exists.
        SceneObject menu = Buttons.Icon("settings", Place.TopRight(266, 18, 46, 46), () => game.pauseMenu?.Active = true),
            chat = Buttons.Icon("chat", Place.TopRight(266, 74, 46, 46), () => hud.chatPanel?.Toggle()),
            help = Buttons.Icon("ping", Place.TopRight(266, 130, 46, 46)),
            legends = new("Legends", Place.Fill()),
            buildings = new("Buildings", Place.Fill()),
            paths = new("Paths", Place.Fill()),
            pings = MiniMapNotifications.Create();
        menu.Name = "Menu";
        foreach (var button in new[] { menu, chat, help })
            button.Add(new CoversFight());
        // The map holds this line as its screenFocusDisplay, and the "View" layer below puts the
        // same instance on the screen.
        var view = new Polyline { Width = 2 };
        var map = new MiniMap
        {
            miniMapBounds = game.map,
            miniMapNotifications = pings.Find<MiniMapNotifications>()!,
            screenFocusDisplay = view,
            chatButton = chat,
            warningButton = help,
        };
        help.Button.Action = map.AssistancePing;
        game.miniMap = map;
        hud.miniMapProfiles = new()
        {
            map = map,
            legends = legends,
            buildings = buildings,
        };
        // Later layers lie on top: buildings, then paths, legends and pings. The shade dims only
        // the picture beneath it and takes no touches. A press goes to the same handler as a drag,
        // so a single tap on the map works too. Inside the borders, 226 by 152 units remain.
        var sheet = new SceneObject("Battlefield", Place.Fill(Border, Border, Border, Border))
        {
            new Clip(),
            new Image(BattlefieldScenery.Map()),
            map,
            hud.miniMapProfiles,
            new OnPress(map.Drag),
            new OnDrag(map.Drag, map.Drag, map.Drag),
            new SceneObject("Shade", Place.Fill())
            {
                new Image { Color = Palette.Night.Fade(0.1f), IsTouchable = false },
            },
            new SceneObject("View", Place.Fill()) { view },
            buildings,
            paths,
            legends,
            pings,
        };
        // The component adds its lines to its own owner, so it has to sit on the paths layer to
        // draw below the legends.
        paths.Add(new LegendPathsMiniMap { map = map });
        var panel = new SceneObject("Sheet", Place.TopRight(20, 14, 238, 164))
        {
            new TouchArea(),
            new CoversFight(),
            sheet,
            new SceneObject("Frame", Place.Fill()) { new Image(Kit.PieceNamed("map-frame")) { IsTouchable = false } },
        };
        // The width is that of the map and buttons together: 266 + 46 = 312.
        hud.rightHudPanel = new("Map", Place.TopRight(0, 0, 312, 192)) { panel, chat, help };
        return new("Right", Place.Fill()) { hud.rightHudPanel, menu }; // the way out stays when a level hides the map
    }
}
