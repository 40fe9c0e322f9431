/// What lies over the town while no menu is open: who the player is, what they have, and the way into a match.
static class TownHud
{
    public static SceneObject Create()
    {
        var play = Buttons.Main("PLAY", Place.BottomRight(20, 18, 280, 80), () => TownController.instance!.PlayButtonHud(), "swords", 34);
        return new("Parts", Place.Fill())
        {
            ProfilePlate.Create(Place.TopLeft(20, 16, 276, 76)),
            SeasonStrip.Create(Place.TopLeft(304, 16, 226, 76)),
            Purse.Create(),
            Buttons.Icon("settings", Place.TopRight(20, 18, 52, 52), () => TownSettingsMenu.instance!.ShowMenu()),
            play,
        };
    }
}
