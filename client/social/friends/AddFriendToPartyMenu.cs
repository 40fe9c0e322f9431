// The player's friends: invite them into the party, answer requests, open a lobby.
sealed class AddFriendToPartyMenu : SingleMenu<AddFriendToPartyMenu> { }
