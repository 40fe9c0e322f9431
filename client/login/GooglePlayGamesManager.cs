using System.Text.Json;

// Backs up the login in the platform's cloud, so that a player can restore the account on a new device.
public sealed class GooglePlayGamesManager : SingleComponent<GooglePlayGamesManager>
{
    // Each server's account has a saved game of its own.
    static string SavedGame => Preferences.Account == "" ? "token" : "token-" + Uri.EscapeDataString(Preferences.Account);

    // The cloud holds another account, and the player has not chosen yet.
    public static bool hasUnResolvedSavedGame;

    // Null if the platform has no such service.
    public static IGamesService? Service { get; set; }

    // Gives access to an account and must never be logged.
    public sealed class CloudSaveUserData
    {
        public string? token { get; set; }
        public string? userKey { get; set; }
    }

    // Called whenever the town opens. After the first call it only brings up an unresolved choice of account again.
    public static void Init()
    {
        if (Service is { IsSignedIn: false })
            Service.SignIn(() => instance?.OpenSavedGame());
        else if (hasUnResolvedSavedGame)
            instance?.OpenSavedGame();
    }

    protected override void Created()
    {
        if (!TryRegister())
        {
            Owner.DestroyNow();
            return;
        }
        Owner.KeepOverScenes();
    }

    public void OpenSavedGame() => Service?.Read(SavedGame, OnSavedGameDataRead);

    void OnSavedGameDataRead(string content)
    {
        if (State.profile.t is not { } profile)
            return;
        var saved = Decode(content);
        var current = new CloudSaveUserData { token = LoginConnectingOverlay.GetToken(), userKey = profile.Key };
        if (saved is not { userKey.Length: > 0 } || !LoginConnectingOverlay.IsToken(saved.token))
        {
            Log.Debug("No current SAVE data. Create new save");
            Replace(content, current);
        }
        else if (saved.userKey != current.userKey) // each machine has its own token for an account
        {
            hasUnResolvedSavedGame = true;
            UserApi.GetUsersProfile(
                saved.userKey,
                _ => OfferAccountChoice(saved, current),
                (statusCode, message) =>
                {
                    Log.Info($"The saved account cannot be had here: {message}");
                    if (statusCode == 404)
                        Replace(content, current);
                }
            );
        }
        else
            Log.Debug("Do nothing as save data matches current token");
    }

    static void OfferAccountChoice(CloudSaveUserData saved, CloudSaveUserData current)
    {
        Log.Info("Pick between two accounts");
        FirebaseAccountPickerMenu.instance?.Show(saved, current);
    }

    // Sets aside what was saved before: it may still be somebody's account.
    void Replace(string content, CloudSaveUserData current)
    {
        if (content != "")
            Service!.Write($"{SavedGame}-{Time.Utc:yyyyMMddHHmmss}", content);
        SaveToken(current);
    }

    static CloudSaveUserData? Decode(string content)
    {
        try
        {
            return content == "" ? null : JsonSerializer.Deserialize<CloudSaveUserData>(content);
        }
        catch (JsonException)
        {
            Log.Warning("Could not decode json. Probably no save exist!");
            return null;
        }
    }

    public void SaveToken(CloudSaveUserData userToSave)
    {
        hasUnResolvedSavedGame = false;
        Service?.Write(SavedGame, JsonSerializer.Serialize(userToSave));
    }
}
