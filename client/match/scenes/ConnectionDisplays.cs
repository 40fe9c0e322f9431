/// How quickly the game server answers and how quickly the game draws, in the lower corners of the map.
static class ConnectionDisplays
{
    public static SceneObject Create(Hud hud)
    {
        SceneObject ping = Texts.OverWorld("", Place.TopRight(33, 150, 60, 16), 13, TextAlign.Right),
            fps = Texts.OverWorld("", Place.TopRight(185, 150, 60, 16), 13, TextAlign.Left),
            warning = Kit.Icon("warning", Place.TopRight(272, 182, 38, 38));
        (hud.pingDisplayText, hud.fpsDisplayText) = (ping.Label, fps.Label);
        hud.networkIssuesPanel = new() { highLatencyPanel = warning };
        return new("Connection", Place.Fill()) { ping, fps, new SceneObject("Issues", Place.Fill()) { hud.networkIssuesPanel, warning } };
    }
}
