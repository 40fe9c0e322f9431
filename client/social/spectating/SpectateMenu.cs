// The running matches that can be watched.
sealed class SpectateMenu : SingleMenu<SpectateMenu> { }
