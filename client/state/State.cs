using Quorvale.Analytics;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Quorvale;

// The client's copy of the server state that the screens show.
public static partial class State
{
    public const string PRIMARY_CAMPAIGN = "primary";
    const string TUTORIAL_CAMPAIGN = "goblinTutorial";

    // Least real seconds between two unforced polls of any holders.
    public const float timeBetweenRequests = 0.01f;

    const float LOADED_ANALYTICS_INTERVALS = 0.5f;

    // Real time at which any holder last asked for data.
    public static float timeOfLastRequest = float.NegativeInfinity;

    // The player's legends in the server's order.
    public static readonly List<Champion> championsOrdered = [];

    // Legends of other players that screens fetched one at a time, by key.
    public static readonly Dictionary<string, Champion> championCache = [];

    // What the last finished match brought; the screens that show it take it away.
    public static MatchRedeemRewardData? matchRedeemRewardData;

    // The player has signed up in this run.
    public static bool isFirstSession;

    // The holders have been let loose in this run.
    public static bool hasStartedLoadingApi;

    static float lastLoadedRatioSent = float.NegativeInfinity;
    static float lastLoadedRatioSentTime;

    // How often an account was left; what was asked for before that comes too late.
    static int clears;

    // Lets the holders ask for what is due, once a frame. Until tables and a login token are there, only the tables are fetched.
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
        foreach (var holder in statePollers)
            holder.Update(false);
        ReportProgress();
    }

    static void ReportProgress()
    {
        float ratio = LoadedRatio();
        if (ratio <= lastLoadedRatioSent || Time.Real - lastLoadedRatioSentTime <= LOADED_ANALYTICS_INTERVALS)
            return;
        Tracker.Track(Event.api_loaded_ratio, new Parameter("ratio", ratio));
        (lastLoadedRatioSent, lastLoadedRatioSentTime) = (ratio, Time.Real);
    }

    // Asks for everything anew.
    public static void Refresh()
    {
        if (!ApiClient.IsOnline())
            return;
        foreach (var holder in statePollers)
            holder.Update(true);
    }

    // Forgets the account. What is still on its way for it is dropped when it comes.
    public static void Clear()
    {
        clears++;
        foreach (var holder in statePollers)
            holder.Clear();
    }

    // All that the town needs is there.
    public static bool HasState()
    {
        foreach (var holder in statePollers)
            if (holder.IsRequiredForLoadingToFinish() && !holder.HasState())
                return false;
        return true;
    }

    // The share of holders with data; it rarely reaches 1, as some ask only on demand.
    public static float LoadedRatio()
    {
        int loaded = 0;
        foreach (var holder in statePollers)
            if (holder.HasState())
                loaded++;
        return (float)loaded / statePollers.Length;
    }

    // A login token is in use.
    public static bool HasAuthorization() => Configuration.ApiKey.ContainsKey("Authorization");

    public static void RemoveAllListeners()
    {
        foreach (var holder in statePollers)
            holder.RemoveAllListeners();
    }

    public static void DebugPrintAllApiCallTimeStats()
    {
        foreach (var holder in statePollers)
            if (holder.IsRequiredForLoadingToFinish() && holder.HasState())
                Log.Debug($"{holder.GetType().GenericTypeArguments[0].Name}: {holder.TimeToGetData()}");
    }
}
