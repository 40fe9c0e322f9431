/*
 * Shows one account as a card and switches the game to it when SELECT is pressed. Create builds
 * the card, Init gives it an account and requests that user's profile, and PickAccountButton
 * stores the choice and reloads the town.
 */
using CloudSaveUserData = GooglePlayGamesManager.CloudSaveUserData;

// One of the accounts between which the player chooses.
public sealed class AccountToPickCard : Component
{
    public required Label accountInfoText;

    /// <summary>
    /// Null until Init has run, which must happen before SELECT is pressed.
    /// </summary>
    CloudSaveUserData? userToPick;

    public static SceneObject Create(string term, string icon)
    {
        var info = Texts.Written(Place.Top(0, 92, 264, 24), TextAlign.Center);
        // Made ahead of the tree because the SELECT button needs its method as the handler.
        var card = new AccountToPickCard { accountInfoText = info.Label };
        return new(term, Place.Center(288, 200))
        {
            Kit.Piece("panel-inset"),
            card,
            Kit.Icon(icon, Place.Top(0, 14, 44, 44)),
            Texts.Caption(term, Place.Top(0, 66, 264, 20), TextAlign.Center),
            info,
            Buttons.Second("SELECT", Place.Bottom(0, 14, 200, 56), card.PickAccountButton),
        };
    }

    public void Init(CloudSaveUserData user)
    {
        userToPick = user;
        accountInfoText.Text = Localization.Localize("LOADING");
        // The answer replaces the loading text, for example with "Mira at level 7"; the spaces
        // belong to the localised middle part. A failure closes the whole menu, not just this
        // card.
        UserApi.GetUsersProfile(
            user.userKey,
            profile => accountInfoText.Text = $"{profile?.Username}{Localization.Localize(" at level ")}{profile?.Level}",
            (_, message) =>
            {
                Log.Warning($"Failed to retrieve user: {message}");
                FirebaseAccountPickerMenu.instance?.CloseMenu();
            }
        );
    }

    void PickAccountButton()
    {
        GooglePlayGamesManager.instance?.SaveToken(userToPick!);
        // Picking the account already in use leaves its token alone. Otherwise the old account is
        // forgotten first, so that the new token is the last thing written. The town is loaded in
        // both cases.
        if (userToPick!.token != LoginConnectingOverlay.GetToken())
        {
            LoginConnectingOverlay.ForgetAccount();
            LoginConnectingOverlay.SetToken(userToPick.token!);
        }
        LoginConnectingOverlay.isFirstShowOfSession = LoginConnectingOverlay.isWaitingForStartOfGameAction = true;
        Scene.Load(Scene.SCENE.Town);
    }
}
