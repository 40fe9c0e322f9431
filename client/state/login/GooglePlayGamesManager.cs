using System.Text.Json;
using Quorvale;
using Quorvale.Api;

// Keeps the login in the platform's cloud too, so that a player can have the old account on a new device.
public sealed class GooglePlayGamesManager : Component
{
    const string SavedGame = "token";

    public static GooglePlayGamesManager? instance;

    // The cloud holds another account, and the player has not chosen yet.
    public static bool hasUnResolvedSavedGame;

    // Absent where the platform has none.
    public static IGamesService? Service { get; set; }

    // What opens an account; no log may hold it.
    public sealed class CloudSaveUserData
    {
        public string? token { get; set; }
        public string? userKey { get; set; }
    }

    // Whenever the town opens. After the first time in a run only a choice that is still open is brought up again.
    public static void Init()
    {
        if (Service is { IsSignedIn: false })
            Service.SignIn(() => instance?.OpenSavedGame());
        else if (hasUnResolvedSavedGame)
            instance?.OpenSavedGame();
    }

    protected override void Created()
    {
        if (instance.Exists())
        {
            Owner.DestroyNow();
            return;
        }
        instance = this;
        Owner.KeepOverScenes();
    }

    public void OpenSavedGame() => Service?.Read(SavedGame, OnSavedGameDataRead);

    void OnSavedGameDataRead(string content)
    {
        if (State.profile.t is not { } profile)
            return;
        var saved = Decode(content);
        var current = new CloudSaveUserData { token = LoginConnectingOverlay.GetToken(), userKey = profile.Key };
        if (saved is not { token.Length: > 0, userKey.Length: > 0 })
        {
            Log.Debug("No current SAVE data. Create new save");
            if (content != "") // what cannot be read may still be somebody's account
                Service!.Write($"{SavedGame}-{Time.Utc:yyyyMMddHHmmss}", content);
            SaveToken(current);
        }
        else if (saved.token != current.token)
        {
            hasUnResolvedSavedGame = true;
            Offer(saved, current);
        }
    }

    // The saved account may belong to another server, or be gone from this one.
    static void Offer(CloudSaveUserData saved, CloudSaveUserData current) =>
        UserApi.GetUsersProfile(
            saved.userKey,
            _ =>
            {
                Log.Info("Pick between two accounts");
                FirebaseAccountPickerMenu.instance?.Show(saved, current);
            },
            (_, message) => Log.Info($"The saved account cannot be had here: {message}")
        );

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
