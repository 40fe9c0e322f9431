// Somebody from the last match, with the button that asks for their friendship.
sealed class PlayerAddPostMatchCard : Component
{
    public required Label usernameText;
    public required Button addFriendButton;
    /// <summary>
    /// The sent mark and the button take turns in the same corner, and the two side panels exclude
    /// each other. Create leaves them all on, so a card needs Setup before it shows a proper state.
    /// </summary>
    public required SceneObject requestSentPanel,
        allyPanel,
        opponentPanel;

    public static SceneObject Create()
    {
        var ally = Side("row-own", "Ally");
        var opponent = Side("row-enemy", "Opponent");
        var name = Texts.Written(Place.TopLeft(Space.Large, Space.Medium, 180, 26), size: 18);
        var add = Buttons.Icon("add-friend", Place.Right(Space.Medium, 0, 54, 54));
        var sent = new SceneObject("Sent", Place.Right(Space.Tiny, 0, 86, 56))
        {
            Kit.Icon("check", Place.Top(0, 0, 34, 34)),
            Texts.Caption("Sent", Place.Bottom(0, 0, 86, 20), TextAlign.Center, Palette.White),
        };
        return new("Player", Place.Center(292, 74))
        {
            new PlayerAddPostMatchCard
            {
                usernameText = name.Label,
                addFriendButton = add.Button,
                requestSentPanel = sent,
                allyPanel = ally,
                opponentPanel = opponent,
            },
            ally,
            opponent,
            name,
            add,
            sent,
        };
    }

    static SceneObject Side(string piece, string term) =>
        new(term, Place.Fill()) { Kit.Piece(piece), Texts.Caption(term, Place.BottomLeft(Space.Large, 14, 180, 20), color: Palette.White) };

    /// <summary>
    /// Sets each changing part anew, so a card may be given another player. Somebody asked earlier
    /// shows the sent mark at once.
    /// </summary>
    public void Setup(Profile player)
    {
        usernameText.Text = player.Username ?? "";
        allyPanel.Active = IsAlly(player);
        opponentPanel.Active = !allyPanel.Active;
        ShowRequest(State.friends.t.IsAsked(player));
        // Only an answer with Success false keeps the button; a missing answer or a missing
        // Success counts as sent.
        addFriendButton.Action = () =>
            addFriendButton.Send(() => FriendApi.CreateFriendRequest(player.Key, answer => ShowRequest(answer?.Success != false)));
    }

    void ShowRequest(bool isSent)
    {
        addFriendButton.Owner.Active = !isSent;
        requestSentPanel.Active = isSent;
    }

    /// <summary>
    /// Two players are allies if both or neither are in team A: when both are in team B, false
    /// equals false and the result is true. Without a match, or without team A's loadout, everybody
    /// counts as an ally.
    /// </summary>
    static bool IsAlly(Profile player)
    {
        if (Game.match is not { TeamALoadout: not null } match)
            return true;
        // A missing user list counts as not being in the team.
        bool IsInTeamA(string? key) => match.TeamAUsers?.Exists(user => user.Key == key) == true;
        return IsInTeamA(player.Key) == IsInTeamA(State.profile.t?.Key);
    }
}
