/// <summary>
/// Builds the window that lists the open lobbies above a button for creating one, and hands both to
/// the `LobbiesMenu` component that sits beside them.
/// </summary>
static class LobbiesScreen
{
    const float ButtonHeight = 68;

    public static SceneObject Create()
    {
        // The bottom margin is the button's height plus a large space, so the rows end above the
        // button.
        var cards = new RowList<LobbyCard>(
            Lists.Column(Place.Fill(0, 0, 0, ButtonHeight + Space.Large)),
            LobbyCard.Create,
            empty: "There is no open lobby. Create one and invite your friends!"
        );
        var create = Buttons.Main(
            "CREATE A LOBBY",
            Place.Bottom(0, 0, 340, ButtonHeight),
            () => LobbiesMenu.instance!.CreateLobby(),
            "plus"
        );
        var menu = new SceneObject("Lobbies", Place.Fill())
        {
            new LobbiesMenu
            {
                title = "CUSTOM MATCHES",
                createLobbyButton = create.Button,
                cards = cards,
            },
            cards.Element,
            create,
        };
        return Frames.Window("Lobbies", 760, 600, "party", menu);
    }
}
