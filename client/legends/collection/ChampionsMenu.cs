sealed class ChampionsMenu : SingleMenu<ChampionsMenu>;
