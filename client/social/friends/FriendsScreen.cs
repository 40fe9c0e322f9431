/// <summary>
/// Builds the friends window: two tabbed lists on the left, and a column with a picture and buttons
/// on the right. Create makes the lists and tabs first, then the AddFriendToPartyMenu that drives
/// them, and last the button actions that call this menu. The FriendsMenu on the requests panel has
/// no timer and watches nothing, so it depends on the larger menu to call its Setup.
/// </summary>
static class FriendsScreen
{
    /// <summary>
    /// List and side take 586 + 326 = 912 of the window's 976, which leaves 64 for the gap and
    /// margins. Widening one of them means changing the other or the window.
    /// </summary>
    const float ListWidth = 586,
        SideWidth = 326,
        TabHeight = 48;

    public static SceneObject Create()
    {
        var friends = new RowList<OnlinePlayerCard>(
            List(),
            OnlinePlayerCard.Create,
            empty: "No friends yet. Add some, the town has plenty!"
        );
        var requests = new RowList<FriendInviteCard>(List(), FriendInviteCard.Create, empty: "Nobody is waiting for an answer.");
        var friendPanel = Panel("Friends", friends.Element);
        var requestPanel = Panel("Requests", requests.Element);
        var received = new FriendsMenu { requests = requests };
        requestPanel.Add(received);
        var tabs = Tabs.Create(Place.TopLeft(0, 0, ListWidth, TabHeight), ("Friends", friendPanel), ("Requests", requestPanel))
            .WithIcons("friends", "mail");
        var pendingRequests = Badge.CreateAlert();
        // Index 1 is the requests tab, by the order of the pairs given to Tabs.Create. Changing
        // that order means changing the icons and the indices used for the menu too.
        tabs.Children[1].Add(pendingRequests);

        var custom = Buttons.Main("CUSTOM MATCH", Place.Center(SideWidth, 72), null, "swords", 26);
        var spinner = Kit.Spinner(Place.Center(0, 3, 40, 40));
        // Lies inside the button next to its "Face", and the menu's Step keeps one of the two
        // active.
        custom.Add(spinner);
        var lobby = Buttons.Main("LOBBY", Place.Center(SideWidth, 72), null, "party", 26);
        var menu = new AddFriendToPartyMenu
        {
            title = "Friends",
            friendButton = tabs.Children[0].Find<Toggle>()!,
            requestButton = tabs.Children[1].Find<Toggle>()!,
            friends = friends,
            requests = received,
            pendingRequests = pendingRequests,
            customMatchButton = custom.Button,
            createCustomMatchLoadingToDisable = custom.FindChild("Face")!,
            createCustomMatchLoadingToEnable = spinner,
            lobbyButton = lobby,
        };
        custom.Button.Action = menu.CreateCustomMatchLobbyButton;
        lobby.Button.Action = menu.ShowLobby;
        // Anchored along the right edge at full height, with a fixed width. The picture is the one
        // part marked Tall, so it takes up the height that the buttons leave.
        var side = Stacks.Column(
            "Side",
            new()
            {
                AnchorMin = new(1, 0),
                AnchorMax = Vector2.One,
                Pivot = new(1, 0.5f),
                Size = new(SideWidth, 0),
            },
            Space.Medium,
            MatchPicture.Create(Place.Center(SideWidth, 0), Pictures.Get("art/stage/levels/goblinTutorial3.svg")).Tall(),
            Buttons.Second("ADD FRIEND", Place.Center(SideWidth, 56), () => AddFriendsMenu.instance?.ShowMenu(), "add-friend"),
            Buttons.Second("SHARE", Place.Center(SideWidth, 56), AddFriendToPartyMenu.ShareLinkToInstall, "share"),
            custom,
            lobby
        );
        var page = new SceneObject("Friends", Place.Fill()) { menu, friendPanel, requestPanel, tabs, side };
        return Frames.Window("Friends", 976, 634, "friends", page);
    }

    static SceneObject List() => Lists.Column(Place.Fill(14, 10, 4, 10));

    /// <summary>
    /// Stretches over its parent's height, less the tabs and a small gap. The pivot at the bottom
    /// leaves that space at the top: in a parent 560 high, the panel gets 512 less Space.Small.
    /// </summary>
    static SceneObject Panel(string name, SceneObject list) =>
        new(
            name,
            new()
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = new(0, 1),
                Pivot = Vector2.Zero,
                Size = new(ListWidth, -TabHeight - Space.Small),
            }
        )
        {
            Kit.Piece("panel-inset"),
            list,
        };
}
