/// <summary>
/// Lays out a centred row for player cards and puts beside it the menu component that fills the row
/// from the match on its first step.
/// </summary>
static class PostMatchAddFriendsScreen
{
    public static SceneObject Create(Place place)
    {
        var row = Lists.Fixed(Place.Fill(), new Row { Spacing = Space.Medium, Align = new(0.5f) });
        var cards = new RowList<PlayerAddPostMatchCard>(row, PlayerAddPostMatchCard.Create);
        return new("Add friends", place)
        {
            new PostMatchAddFriendsMenu { cards = cards },
            cards.Element,
        };
    }
}
