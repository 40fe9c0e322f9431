using Quorvale.Api.Client;

namespace Quorvale;

// The client's copy of the server state that the screens show.
public static partial class State
{
    public const string PRIMARY_CAMPAIGN = "primary";
    const string TUTORIAL_CAMPAIGN = "goblinTutorial";

    // Minimum real seconds between two unforced polls, across all pollers.
    public const float timeBetweenRequests = 0.01f;

    const float LOADED_ANALYTICS_INTERVALS = 0.5f;

    // Real time of the last request of any poller.
    public static float timeOfLastRequest = float.NegativeInfinity;

    // The player's legends in the server's order.
    public static readonly List<Champion> championsOrdered = [];

    // Legends of other players that screens fetched one at a time, by key.
    public static readonly Dictionary<string, Champion> championCache = [];

    // The rewards of the last finished match; the screens that show them reset this.
    public static MatchRedeemRewardData? matchRedeemRewardData;

    // The player prepares a match without the party. The play menu sets and resets it.
    public static bool isPlayingAlone;

    // The player has signed up in this run.
    public static bool isFirstSession;

    // Polling has started in this run.
    public static bool hasStartedLoadingApi;

    static float lastLoadedRatioSent = float.NegativeInfinity;
    static float lastLoadedRatioSentTime;

    // A request has ended without an answer since the player's own records were last asked for.
    static bool hasMissedAnswers;

    // Incremented by `Clear`, so that answers to earlier requests can be dropped.
    static int generation;

    // Called once a frame to poll what is due. Without tuning tables and a login token, only the tables are fetched.
    public static void Update()
    {
        if (!ApiClient.IsOnline())
            return;
        tuner.Update(false);
        if (tuner.t == null || !HasAuthorization())
            return;
        if (!hasStartedLoadingApi)
            Tracker.TrackOnce(Event.started_loading_from_api);
        hasStartedLoadingApi = true;
        AskAgainAfterSilence();
        foreach (var poller in statePollers)
            poller.Update(false);
        ReportProgress();
    }

    // Menus show at once what the player has chosen or bought. If the server was silent then, it may know nothing of that.
    static void AskAgainAfterSilence()
    {
        bool isSilent = ApiClient.WasLastMessageTimeout();
        if (hasMissedAnswers && !isSilent)
        {
            profile.Update(true);
            champions.Update(true); // and with them the loadout
            savedLoadouts.Update(true);
            training.Update(true);
            offers.Update(true);
            lootBoxes.Update(true);
            progression.Update(true);
            seasonProgress.Update(true);
        }
        hasMissedAnswers = isSilent;
    }

    static void ReportProgress()
    {
        float ratio = LoadedRatio();
        if (ratio <= lastLoadedRatioSent || Time.Real - lastLoadedRatioSentTime <= LOADED_ANALYTICS_INTERVALS)
            return;
        Tracker.Track(Event.api_loaded_ratio, new Parameter("ratio", ratio));
        lastLoadedRatioSent = ratio;
        lastLoadedRatioSentTime = Time.Real;
    }

    // Fetches everything again, but for lanes that have not been sent yet.
    public static void Refresh()
    {
        if (!ApiClient.IsOnline())
            return;
        foreach (var poller in statePollers)
            if (poller != loadout || !loadout.HasUnsentEdits)
                poller.Update(true);
    }

    // Forgets the account's data. Answers to pending requests will be dropped.
    public static void Clear()
    {
        generation++;
        foreach (var poller in statePollers)
            poller.Clear();
    }

    // Whether all data that the town needs has arrived.
    public static bool HasState()
    {
        foreach (var poller in statePollers)
            if (poller.IsRequiredForLoadingToFinish() && !poller.HasState())
                return false;
        return true;
    }

    // The fraction of pollers that have data. It rarely reaches 1, as some fetch only on demand.
    public static float LoadedRatio()
    {
        int loaded = 0;
        foreach (var poller in statePollers)
            if (poller.HasState())
                loaded++;
        return (float)loaded / statePollers.Length;
    }

    // Whether a login token is set.
    public static bool HasAuthorization() => Configuration.ApiKey.ContainsKey("Authorization");

    public static void RemoveAllListeners()
    {
        foreach (var poller in statePollers)
            poller.RemoveAllListeners();
    }

    public static void DebugPrintAllApiCallTimeStats()
    {
        foreach (var poller in statePollers)
            if (poller.IsRequiredForLoadingToFinish() && poller.HasState())
                Log.Debug($"{poller.GetType().GenericTypeArguments[0].Name}: {poller.TimeToGetData()}");
    }
}
