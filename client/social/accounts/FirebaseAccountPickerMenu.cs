using CloudSaveUserData = GooglePlayGamesManager.CloudSaveUserData;

// Lets the player choose between the current account and the one that was saved before. Who does not choose is asked
// again when the town opens the next time.
public sealed class FirebaseAccountPickerMenu : SingleMenu<FirebaseAccountPickerMenu>
{
    public required AccountToPickCard saved,
        current;

    public void Show(CloudSaveUserData first, CloudSaveUserData second)
    {
        ShowMenu();
        saved.Init(first);
        current.Init(second);
    }
}
