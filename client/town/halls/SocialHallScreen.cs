/// <summary>
/// Builds the social hall from two walls, the chat with its input and the players online. Create
/// makes the lists and the field before the SocialHall component, which requires them, and only
/// then ties their events back to it: submitting sends the message, and dragging the chat holds off
/// the scroll to the newest one. The rows come from the factories given to the lists, and the
/// component fills them later.
/// </summary>
static class SocialHallScreen
{
    /// <summary>
    /// The widths belong with the walls' offsets in Create: the chat spans -340 to 300 around -20,
    /// the players 316 to 620 around 468, which leaves a gap of 16. Changing one width means moving
    /// a wall.
    /// </summary>
    const float ChatWidth = 640,
        PlayersWidth = 304,
        InputHeight = 52;

    public static SceneObject Create()
    {
        // The lower margin leaves room for the input and a medium space both above and below it.
        var chat = new RowList<SocialHallChatCard>(
            Lists.Column(Place.Fill(Space.Medium, 14, 10, InputHeight + 2 * Space.Medium), []),
            SocialHallChatCard.Create,
            empty: "It is quiet in here. Say hello!"
        );
        chat.Element.FindChild("Content")!.Find<Column>()!.Spacing = Space.Small;
        var players = new RowList<OnlinePlayerCard>(
            Lists.Column(Place.Fill(Space.Medium, 56, Space.Small, Space.Medium)),
            PlayerOnline,
            empty: "Nobody is here at the moment."
        );
        // The field ends at 14 + 488 = 502 and the send button begins at 640 - 14 - 114 = 512, so
        // 10 units stay between them.
        var input = Controls.TextField("Write to everybody", Place.BottomLeft(14, Space.Medium, 488, InputHeight));
        input.Field.MaxLength = ChatSendData.LongestMessage;
        var hall = new SocialHall
        {
            title = "Social Hall",
            chatInput = input.Field,
            scrollRect = chat.Element.Find<ScrollView>()!,
            chatCards = chat,
            playersOnline = players,
        };
        input.Field.Submitted = _ => hall.SendChat();
        chat.Element.Add(new OnDrag(_ => hall.OnBeginDrag(), end: _ => hall.OnEndDrag()));
        var menu = new SceneObject("Social hall", Place.Fill())
        {
            hall,
            Wall("Chat", "panel-hud", -20, ChatWidth, chat.Element, input, SendButton(hall)),
            Wall("Players", "panel", 468, PlayersWidth, Heading(), players.Element),
        };
        var screen = Frames.Screen("Social hall", menu).WithBackdrop(BuildingInterior.CreateBackdrop("social-hall"));
        if (Addresses.CommunityInvite != "")
            screen.FindChild("Header")!.Add(DiscordButton.Create(Place.Right(20, 0, 208, 52)));
        return screen;
    }

    // A panel as high as the screen. `x` counts from the middle.
    static SceneObject Wall(string name, string piece, float x, float width, params SceneObject[] content) =>
        new(name, Place.FullHeight(width, x, top: 10, bottom: 16)) { Kit.Piece(piece), content };

    /// <summary>
    /// Four units higher than the field and two lower at its foot, so both share one middle line.
    /// </summary>
    static SceneObject SendButton(SocialHall hall) =>
        Buttons.Main("SEND", Place.BottomRight(14, Space.Medium - 2, 114, InputHeight + 4), hall.SendChat, letters: 20);

    static SceneObject Heading() =>
        Stacks.Row(
            "Heading",
            Place.TopLeft(18, 16, PlayersWidth - 36, 28),
            Space.Small,
            new("Dot", Place.Center(20, 20)) { Kit.Piece("dot-online") },
            Texts.Name("ONLINE", Place.Center(0, 28), size: 20).Wide()
        );

    /// <summary>
    /// Adapts the general player row to this list. The name keeps 42 units free on the right, of
    /// which the arrow takes 14 to 34.
    /// </summary>
    static SceneObject PlayerOnline()
    {
        var row = OnlinePlayerCard.Create();
        var card = row.Find<OnlinePlayerCard>()!;
        card.onlineStatus.Owner.Active = false; // here everybody is
        card.username.Owner.Place = Place.Fill(60, 0, 42, 3);
        row.Add(Kit.Icon("next", Place.Right(14, 0, 20, 20)));
        return row;
    }
}
