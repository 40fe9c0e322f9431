// Asks other players to be friends.
static class FriendRequests
{
    // Calls `sent` only if the server has agreed. A refusal is shown to the player.
    public static void Send(Profile player, Action sent) =>
        FriendApi.CreateFriendRequest(
            player.Key,
            answer =>
            {
                if (answer?.Success != true)
                {
                    MessagePrompt.ShowMessage(answer?.Message ?? "");
                    return;
                }
                sent();
                FriendApi.GetAllFriends(friends => Tell(player, friends), (_, _) => Tell(player, null));
            },
            (_, message) => MessagePrompt.ShowMessage(message)
        );

    // Two who have asked each other are friends at once.
    static void Tell(Profile player, FriendsResponse? friends)
    {
        if (friends != null)
            State.friends.Replace(friends);
        bool areFriends = State.friends.t.IsFriend(player);
        string words = Localization.Localize(areFriends ? "You are now friends with {0}!" : "Friend request sent to {0}");
        MessagePrompt.ShowMessage(string.Format(words, Texts.Verbatim(player.Username)));
    }
}
