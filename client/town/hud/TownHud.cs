// What lies over the town while no menu is open: who the player is, what they have, and the way into a match.
static class TownHud
{
    public static SceneObject Create()
    {
        var play = Buttons.Main("PLAY", Place.BottomRight(20, 18, 280, 80), () => TownController.instance!.PlayButtonHud(), "swords", 34);
        return new("Parts", Place.Fill())
        {
            ProfilePlate.Create(Place.TopLeft(20, 12, 300, 76)),
            SeasonStrip.Create(Place.TopLeft(330, 12, 226, 76)),
            Purse.Create(),
            SettingsButton(),
            play,
        };
    }

    // In the corner beside the purse.
    public static SceneObject SettingsButton() =>
        Buttons.Icon("settings", Place.TopRight(20, 13, 52, 52), () => TownSettingsMenu.instance!.ShowMenu());
}
