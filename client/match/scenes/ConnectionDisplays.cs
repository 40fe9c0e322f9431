// The ping and frame rate displays in the minimap's lower corners.
static class ConnectionDisplays
{
    public static readonly Color Good = Palette.Gain,
        Fair = Palette.Gold,
        Bad = "#FF6A58";

    /// <summary>
    /// `hud.rightHudPanel` must be set before this is called, because the ping and its bars become
    /// children of that panel. The frame rate, the server's text and the warning go into the
    /// returned object instead. The hud is given the labels and panels so that it can reach them
    /// later.
    /// </summary>
    public static SceneObject Create(Hud hud)
    {
        SceneObject ping = Texts.OverWorld("", Place.TopRight(58, 148, 110, 16), 13, TextAlign.Right),
            fps = Texts.OverWorld("", Place.TopRight(185, 148, 60, 16), 13, TextAlign.Left),
            warning = Warning(Place.TopRight(268, 182, 176, 36));
        hud.pingDisplayText = ping.Label;
        hud.fpsDisplayText = fps.Label;
        hud.networkIssuesPanel = new() { highLatencyPanel = warning };
        var serverText = DebugServerTextStream.Create(Place.TopRight(330, 90, 300, 260));
        hud.debugText = serverText.Find<DebugServerTextStream>();
        hud.rightHudPanel!.Add(Bars(Place.TopRight(33, 148, 21, 15))); // goes where a level hides the map
        hud.rightHudPanel.Add(ping);
        return new("Connection", Place.Fill())
        {
            serverText,
            fps,
            new SceneObject("Issues", Place.Fill()) { hud.networkIssuesPanel, warning },
        };
    }

    // Five bars, each on a dark background that stays visible when the bar is unlit.
    static SceneObject Bars(Place place)
    {
        var all = new SceneObject("Ping", place);
        var lights = new Image[5];
        for (int i = 0; i < lights.Length; i++)
        {
            // Only this inner image is handed to PingDisplay, so the dark one behind it is left
            // alone.
            lights[i] = new() { IsTouchable = false };
            // The heights are 5, 7.5, 10, 12.5 and 15, so the last bar is as high as the whole
            // display. Bars are 5 wide but 4 apart, so neighbours share a dark edge, and the last
            // ends at 16 + 5 = 21, the full width.
            all.Add(
                new SceneObject("Bar", Place.BottomLeft(4 * i, 0, 5, 5 + 2.5f * i))
                {
                    new Image { Color = Palette.Night, IsTouchable = false },
                    new SceneObject("Light", Place.Fill(1, 1, 1, 1)) { lights[i] },
                }
            );
        }
        // Both lists have four entries and run from the worst connection to the best; keep their
        // lengths and order alike.
        all.Add(
            new PingDisplay
            {
                bars = lights,
                pingLevels = [400, 250, 100, 50],
                colorLevels = [Bad, Bad, Fair, Good],
            }
        );
        return all;
    }

    /// <summary>
    /// The text starts at 38, clear of the icon, which ends at 8 + 26 = 34.
    /// </summary>
    static SceneObject Warning(Place place) =>
        new("High Latency", place)
        {
            new Image(Kit.PieceNamed("strip-hud")) { IsTouchable = false },
            Kit.Icon("warning", Place.Left(8, 1, 26, 26)),
            Texts.OverWorld("Slow connection", Place.Fill(38, 0, 12, 2), 15),
        };
}
