using CloudSaveUserData = GooglePlayGamesManager.CloudSaveUserData;

// Lets the player choose between the account of this device and the one that was saved elsewhere. Who does not choose is asked
// again when the town opens the next time.
public sealed class FirebaseAccountPickerMenu : SingleMenu<FirebaseAccountPickerMenu>
{
    public required AccountToPickCard saved,
        current;

    public static SceneObject Create()
    {
        var saved = AccountToPickCard.Create("Saved account", "lock");
        var current = AccountToPickCard.Create("Account of this device", "home");
        var menu = new SceneObject("Accounts", Place.Center(592, 200))
        {
            new FirebaseAccountPickerMenu
            {
                title = "Choose your account",
                saved = saved.Find<AccountToPickCard>()!,
                current = current.Find<AccountToPickCard>()!,
            },
            new Row { Spacing = 16 },
            saved,
            current,
        };
        return Frames.Prompt("Accounts", 640, menu);
    }

    public void Show(CloudSaveUserData first, CloudSaveUserData second)
    {
        ShowMenu();
        saved.Init(first);
        current.Init(second);
    }
}
