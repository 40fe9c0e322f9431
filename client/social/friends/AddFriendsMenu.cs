// Finds other players and asks them to be friends.
sealed class AddFriendsMenu : SingleMenu<AddFriendsMenu> { }
