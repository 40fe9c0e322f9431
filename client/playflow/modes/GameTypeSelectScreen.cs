// Where players choose between playing alone and with others.
sealed class GameTypeSelectScreen : SingleMenu<GameTypeSelectScreen>
{
    public void StartTutorial() => PlayMenu.instance?.SelectLevel(Level.GetLevel("goblinTutorial1"), autoStart: true, "hard");
}
