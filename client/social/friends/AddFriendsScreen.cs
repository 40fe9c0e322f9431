/// <summary>
/// Builds the window for finding players: a text field above an inset area with the result rows and
/// the note that stands in for them. Create hands all of these to one AddFriendsMenu, which fills
/// them once activated.
/// </summary>
static class AddFriendsScreen
{
    const float FieldHeight = 48;

    public static SceneObject Create()
    {
        var field = Controls.TextField("Search for a player", Place.TopStrip(FieldHeight));
        var players = new RowList<AddFriendCard>(Lists.Column(Place.Fill(14, 10, 4, 10)), AddFriendCard.Create);
        var noResult = ListNotes.Empty("");
        var menu = new AddFriendsMenu
        {
            title = "Add friends",
            textSearchInput = field.Field,
            players = players,
            noResult = noResult,
            noResultSearchText = noResult.Label,
        };
        // The menu requires the field, so the field's handlers can be set only after both exist.
        field.Field.Changed = field.Field.Submitted = menu.Search;
        field.Add(Kit.Icon("search", Place.Right(Space.Medium, 0, 28, 28)));
        var page = new SceneObject("Add friends", Place.Fill())
        {
            menu,
            field,
            new SceneObject("Well", Place.Fill(0, FieldHeight + Space.Medium, 0, 0))
            {
                Kit.Piece("panel-inset"),
                players.Element,
                noResult,
            },
        };
        return Frames.Window("Add friends", 760, 600, "add-friend", page);
    }
}
