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
                State.friends.Update(true);
                MessagePrompt.ShowMessage(
                    string.Format(Localization.Localize("Friend request sent to {0}"), Texts.Verbatim(player.Username))
                );
            },
            (_, message) => MessagePrompt.ShowMessage(message)
        );
}
