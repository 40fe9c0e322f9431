using System.Text.Json;
using Quorvale;

/// Keeps the login in the platform's cloud too, so that a player can have the old account on a new device.
public sealed class GooglePlayGamesManager : Component
{
    const string SavedGame = "token";

    public static GooglePlayGamesManager? instance;

    /// The cloud holds another account, and the player has not chosen yet.
    public static bool hasUnResolvedSavedGame;

    /// Absent where the platform has none.
    public static IGamesService? Service { get; set; }

    /// What opens an account; no log may hold it.
    public sealed class CloudSaveUserData
    {
        public string? token { get; set; }
        public string? userKey { get; set; }
    }

    /// Whenever the town opens. After the first time in a run only a choice that is still open is brought up again.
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

    public void OpenSavedGame() => Service?.Read(SavedGame, Compare);

    void Compare(string content)
    {
        if (State.profile.t is not { } profile)
            return;
        var saved = Decode(content);
        var current = new CloudSaveUserData { token = LoginConnectingOverlay.GetToken(), userKey = profile.Key };
        if (saved is not { token.Length: > 0, userKey.Length: > 0 })
        {
            if (content != "") // what cannot be read may still be somebody's account
                Service!.Write($"{SavedGame}-{Time.Utc:yyyyMMddHHmmss}", content);
            SaveToken(current);
        }
        else if (saved.token != current.token)
        {
            Log.Info("Pick between two accounts");
            hasUnResolvedSavedGame = true;
            FirebaseAccountPickerMenu.instance?.Show(saved, current);
        }
    }

    static CloudSaveUserData? Decode(string content)
    {
        try
        {
            return content == "" ? null : JsonSerializer.Deserialize<CloudSaveUserData>(content);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void SaveToken(CloudSaveUserData userToSave)
    {
        hasUnResolvedSavedGame = false;
        Service?.Write(SavedGame, JsonSerializer.Serialize(userToSave));
    }
}
