// Tells what the keys and the mouse do in a developers' scene.
static class KeyHelp
{
    /// <summary>
    /// The pairs become rows in the order given, and the column fits its height to them.
    /// </summary>
    public static SceneObject Create(params (string Key, string Use)[] lines) =>
        new SceneObject("Help", Place.Center(0, 0))
        {
            Kit.Piece("panel-inset"),
            new Column { Fit = Fit.Height, Padding = new(Space.Large, Space.Medium, Space.Large, Space.Medium) },
            lines.Select(line => Line(line.Key, line.Use)).ToArray(),
        }.Wide();

    /// <summary>
    /// The key has a width of 80 and its use starts at 84, so raise both numbers together for
    /// longer key names.
    /// </summary>
    static SceneObject Line(string key, string use) =>
        new SceneObject(key, Place.Center(0, 24))
        {
            Texts.Caption(key, Place.Left(0, 0, 80, 24), color: Palette.Gold),
            Texts.Caption(use, Place.Fill(84, 0, 0, 0), color: Palette.White),
        }.Wide();
}
