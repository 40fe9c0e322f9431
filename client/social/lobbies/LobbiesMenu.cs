// The open custom matches, to join or to watch.
sealed class LobbiesMenu : SingleMenu<LobbiesMenu> { }
