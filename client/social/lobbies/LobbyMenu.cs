// A custom match before it starts.
sealed class LobbyMenu : SingleMenu<LobbyMenu> { }
