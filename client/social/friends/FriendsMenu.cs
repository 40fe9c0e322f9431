// The friend requests that the player has received. The menu around it keeps them up to date.
sealed class FriendsMenu : Component
{
    public required RowList<FriendInviteCard> requests;

    public void Setup()
    {
        if (!State.friends.HasState() || State.profile.t is not { } player)
            requests.ShowLoading();
        else
            requests.Show(
                (State.friends.t.FriendRequests ?? []).Where(request => request.UserKeyWhoReceivedRequest == player.Key),
                (card, request) => card.Init(request)
            );
    }
}
