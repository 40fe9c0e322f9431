// Offers friendship with the first strangers among the people who played the match.
sealed class PostMatchAddFriendsMenu : Component
{
    const int MostCards = 2;

    public required RowList<PlayerAddPostMatchCard> cards;

    protected override void FirstStep()
    {
        if (Game.match is not { } match)
            return;
        Profile[] players = [.. match.TeamAUsers ?? [], .. match.TeamBUsers ?? []];
        cards.Show(players.Where(IsStranger).Take(MostCards), (card, player) => card.Setup(player));
    }

    static bool IsStranger(Profile player) =>
        player.IsAi == false && player.Key != State.profile.t?.Key && !State.friends.t.IsFriend(player);
}
