using CloudSaveUserData = GooglePlayGamesManager.CloudSaveUserData;

// Lets the player choose between the account of this device and the one that was saved elsewhere. Who does not choose is asked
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
