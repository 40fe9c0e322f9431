/// How quickly the game server answers and how quickly the game draws, below the buttons beside the map.
static class ConnectionDisplays
{
    public static SceneObject Create(Hud hud)
    {
        SceneObject ping = Texts.OverWorld("", Place.TopRight(256, 180, 70, 18), 14),
            fps = Texts.OverWorld("", Place.TopRight(256, 198, 70, 18), 14),
            warning = Kit.Icon("warning", Place.TopRight(272, 220, 38, 38));
        (hud.pingDisplayText, hud.fpsDisplayText) = (ping.Label, fps.Label);
        hud.networkIssuesPanel = new() { highLatencyPanel = warning };
        return new("Connection", Place.Fill()) { ping, fps, new SceneObject("Issues", Place.Fill()) { hud.networkIssuesPanel, warning } };
    }
}
