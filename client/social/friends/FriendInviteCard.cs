// Somebody who asks to be friends. Pressing the row opens their profile.
sealed class FriendInviteCard : Component
{
    const float Height = 72;

    public required Label usernameText;
    public required Button acceptButton,
        denyButton,
        openProfileButton;

    public static SceneObject Create()
    {
        var username = Texts.Written(Place.Fill(76, 0, 270, 3), size: 20);
        var deny = Buttons.Danger("DENY", Place.Right(142, 0, 120, 50));
        var accept = Buttons.Confirm("ACCEPT", Place.Right(Space.Small, 0, 126, 50));
        var row = Lists.Choice("Request", Height, null, Kit.Icon("mail", Place.Left(Space.Large, 0, 44, 44)), username, deny, accept);
        // Find has to return the row's own button here, not DENY or ACCEPT inside it, as this one
        // opens the profile.
        row.Add(
            new FriendInviteCard
            {
                usernameText = username.Label,
                acceptButton = accept.Button,
                denyButton = deny.Button,
                openProfileButton = row.Find<Button>()!,
            }
        );
        return row;
    }

    /// <summary>
    /// Replaces all three actions, so a row given another request no longer answers the previous
    /// one.
    /// </summary>
    public void Init(FriendRequest request)
    {
        // A request without a profile gets an empty one: the name stays blank, yet the request can
        // still be answered by its key.
        var sender = request.Profile ?? new();
        usernameText.Text = sender.Username ?? "";
        openProfileButton.Action = () => ProfileMenu.Show(sender);
        acceptButton.Action = () => acceptButton.Send(() => FriendApi.AcceptFriendRequest(request.Key, answer => Accepted(answer, sender)));
        denyButton.Action = () => denyButton.Send(() => FriendApi.DenyFriendRequest(request.Key, _ => State.friends.Update(true)));
    }

    /// <summary>
    /// Reloads the friends even if the server did not agree, so the list follows what the server
    /// holds. The message needs an explicit success, so a null answer shows none.
    /// </summary>
    static void Accepted(StatusResponse? answer, Profile sender)
    {
        State.friends.Update(true);
        if (answer?.Success == true)
            MessagePrompt.ShowMessage(
                string.Format(Localization.Localize("You are now friends with {0}!"), Texts.Verbatim(sender.Username))
            );
    }
}
