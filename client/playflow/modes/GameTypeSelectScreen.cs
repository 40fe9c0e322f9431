// Where players choose between playing alone and with others.
sealed class GameTypeSelectScreen : SingleMenu<GameTypeSelectScreen>
{
    // Leads back to the campaign's level that was chosen last.
    public required SceneObject replayButton;

    // The menu stays open behind those that it leads to.
    protected override void Step() => replayButton.Active = PlayMenu.HasChosenCampaignLevel;

    // Starts the first lesson at once.
    public void StartTutorial() => PlayMenu.instance?.SelectLevel(Level.GetLevel("goblinTutorial1"), autoStart: true, "hard");
}
