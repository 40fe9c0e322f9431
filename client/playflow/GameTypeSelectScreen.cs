/// Where players choose between playing alone and with others.
public class GameTypeSelectScreen : SingleMenu<GameTypeSelectScreen>;
