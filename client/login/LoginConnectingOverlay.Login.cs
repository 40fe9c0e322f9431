using System.Diagnostics.CodeAnalysis;
using Quorvale.Api.Client;

// Logs the player in with the stored token, or signs up for a new account.
partial class LoginConnectingOverlay
{
    const string Authorization = "Authorization";
    const float SecondsBetweenAttempts = 4;

    // Real seconds after start-up.
    public const float FirstAttemptTime = 8;

    // Names the stored tokens that a server at this address has not known.
    const string OtherTokens = "otherTokens";
    const int MostOtherTokens = 3;

    // Since the last login.
    static readonly HashSet<string> refusedTokens = [];

    float lastLoginAttemptTime = FirstAttemptTime - SecondsBetweenAttempts;
    bool isWaitingForLoginResult;

    public static string GetEndpoint() => ENDPOINT_LIVE;

    public static string GetTokenKey() => ApiEndpointMenu.GetIsInCustomMode() ? "token.custom" : "token.v14";

    // The token is the account's only credential and must never be logged. One that is damaged counts as none.
    public static string GetToken() => Preferences.GetText(GetTokenKey()) is var token && IsToken(token) ? token : "";

    // Whether a request's header can carry it: no blanks, control characters or letters beyond ASCII.
    public static bool IsToken([NotNullWhen(true)] string? text) =>
        text is { Length: > 0 } && text.All(letter => letter is > ' ' and <= '~');

    public static void SetToken(string token)
    {
        Preferences.Set(GetTokenKey(), token);
        Preferences.Save();
    }

    // Deletes the account's preferences and state, so that the next one begins at the title as after a start of the game. Settings are
    // kept, and so are the accounts on other servers.
    public static void ForgetAccount()
    {
        Configuration.ApiKey.Remove(Authorization);
        string otherTokens = Preferences.GetText(OtherTokens);
        Preferences.DeleteAll();
        Preferences.Set(OtherTokens, otherTokens);
        State.Clear();
        State.isFirstSession = didJustSignUp = false;
        isFirstShowOfSession = isWaitingForStartOfGameAction = true;
        OnboardingManager.AwaitPlayer();
    }

    void LoginWithToken()
    {
        if (isWaitingForLoginResult)
            return;
        isWaitingForLoginResult = true;
        lastLoginAttemptTime = Time.Real;
        Tracker.TrackOnce(Event.attempt_login_with_token_first);
        if (State.HasAuthorization())
            return; // already logged in: `State` does the rest
        Log.Debug("Start login with token");
        Tracker.TrackOnce(Event.attempt_login);
        if (GetToken() is { Length: > 0 } token)
            LoginWith(token);
        else
            SignUp();
    }

    void LoginWith(string token)
    {
        Log.Info("Log in with the stored token");
        Tracker.TrackOnce(Event.attempt_login_with_existing_token);
        Configuration.ApiKey[Authorization] = token;
        UserApi.Profile(
            profile =>
            {
                Log.Debug($"Got profile: {profile?.Username}");
                Tracker.TrackOnce(Event.got_profile_from_existing_token);
                if (profile?.HasSetUsername == true)
                    Tracker.SetUsername(profile.Username);
                LoginAndIdentify(profile);
            },
            (statusCode, message) =>
            {
                LoginError($"{statusCode} {message}");
                if (statusCode != 410 || !this.Exists())
                    return;
                isWaitingForLoginResult = true; // leave the next attempt to the overlay of the reloaded town
                LeaveAccount(token);
            }
        );
    }

    // For a player who was logged in when the server of another game took over the address.
    public static void LeaveUnknownAccount()
    {
        string token = GetToken();
        UserApi.Profile(
            _ => { },
            (statusCode, _) =>
            {
                if (statusCode == 410 && token == GetToken())
                    LeaveAccount(token);
            }
        );
    }

    // The server of another game may have this address for a while. Accounts that it doesn't know wait for the right one to come back.
    static void LeaveAccount(string token)
    {
        refusedTokens.Add(token);
        string[] others = Preferences.GetText(OtherTokens).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // the account played last is kept longest, not one that was only tried again
        string[] known = refusedTokens.Count == 1 ? [.. others, token] : [token, .. others];
        string next = known.FirstOrDefault(other => !refusedTokens.Contains(other), "");
        TownController.ResetAccount();
        Preferences.Set(OtherTokens, string.Join(' ', known.Where(other => other != next).TakeLast(MostOtherTokens)));
        SetToken(next);
    }

    void SignUp()
    {
        Log.Info("Attempt signup");
        Tracker.TrackOnce(Event.attempt_signup);
        UserApi.Signup(
            answer =>
            {
                if (IsToken(answer?.Token))
                    EnterNewAccount(answer.Token);
                else
                    SignupError("Null token");
            },
            (statusCode, message) => SignupError($"{statusCode} {message}")
        );
    }

    void EnterNewAccount(string token)
    {
        Tracker.TrackOnce(Event.signup);
        Configuration.ApiKey[Authorization] = token;
        didJustSignUp = true;
        SetToken(token);
        Log.Debug($"Signed up new user with token: {State.HasAuthorization()}");
        State.isFirstSession = true;
        Tracker.Track(Event.ab_testing_random_roll, [new("randomRoll", Dice.Share)], TrackType.FIRST_EVENT_EVER);
        Tracker.TrackOnce(Event.attempt_login_with_newly_created_account);
        Log.Debug("Request profile after signup");
        LatestNewsMenu.ReadNews(); // mark existing news as read for a new player
        UserApi.Profile(
            profile =>
            {
                Log.Debug("Received profile after signup");
                Tracker.TrackOnce(Event.got_profile_from_signup);
                Tracker.SetUsername(profile?.Username);
                LoginAndIdentify(profile);
            },
            (statusCode, message) => LoginError($"{statusCode} {message}")
        );
    }

    void LoginAndIdentify(Profile? profile)
    {
        Log.Debug("Login and identify");
        isWaitingForLoginResult = false;
        if (profile == null)
        {
            Log.Error("Received null profile");
            return;
        }
        refusedTokens.Clear();
        Tracker.TrackOnce(Event.login);
        Tracker.Identify(profile.Key);
        Tracker.TrackOnce(Event.login_after_identify);
    }

    void LoginError(string reason)
    {
        isWaitingForLoginResult = false;
        Tracker.TrackOnce(Event.login_error);
        Log.Error($"Login Error: {reason}");
    }

    void SignupError(string reason)
    {
        isWaitingForLoginResult = false;
        Tracker.TrackOnce(Event.signup_error);
        Log.Error($"Signup Error: {reason}");
    }
}
