// The town's HUD while no menu is open: profile, season, currencies, settings and, with the party, the play button.
static class TownHud
{
    const float DoorSize = 58,
        DoorGap = Space.Section;

    public static SceneObject Create()
    {
        // Kept in a variable because the alert is hung on this door, while the same badge also
        // goes to PartyScreen.Create, so both work on one object. The doors look up their menus at
        // the tap; a tap before a menu exists does nothing.
        var friends = Door("friends", "Friends", () => AddFriendToPartyMenu.instance?.ShowMenu());
        var requestsAlert = Badge.CreateAlert();
        friends.Add(requestsAlert);
        return new("Parts", Place.Fill())
        {
            ProfilePlate.Create(Place.TopLeft(20, 12, 300, 76)),
            SeasonStrip.Create(Place.TopLeft(330, 12, 226, 76)),
            Purse.CreateForTown(),
            SettingsButton(),
            new SceneObject("Doors", Place.BottomLeft(28, 32, 400, DoorSize))
            {
                new Row { Spacing = DoorGap },
                Door("legends", "Legends", () => ChampionsMenu.instance?.ShowMenu()),
                Door("book", "Library", () => LibraryMenu.instance?.ShowMenu()),
                friends,
                Door("chat", "Chat", () => SocialHall.instance?.ShowMenu()),
                Door("news", "News", () => LatestNewsMenu.instance?.ShowMenu()),
            },
            PartyScreen.Create(requestsAlert),
        };
    }

    public static SceneObject Door(string icon, string term, Action? open = null)
    {
        var door = Buttons.Icon(icon, Place.Center(DoorSize, DoorSize), open);
        // The label is wider than its door by the gap to the next one, less Space.Tiny, so that
        // neighbouring labels in the row stay apart. Changing DoorGap alters both the spacing and
        // this width.
        door.Add(Texts.OverWorld(term, Place.Bottom(0, -24, DoorSize + DoorGap - Space.Tiny, 20), 14));
        return door;
    }

    // In the corner beside the purse.
    public static SceneObject SettingsButton() =>
        Buttons.Icon("settings", Place.TopRight(20, 13, 52, 52), () => TownSettingsMenu.instance!.ShowMenu());
}
