/// Lets the player choose between the account of this device and the one that was saved elsewhere.
public class FirebaseAccountPickerMenu : OverlayContentMenu
{
    public static FirebaseAccountPickerMenu? instance;

    public void Show(GooglePlayGamesManager.CloudSaveUserData first, GooglePlayGamesManager.CloudSaveUserData second) { }
}
