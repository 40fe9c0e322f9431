using Quorvale.Api.Model;

namespace Quorvale;

/// The client's copy of the server state that the screens show.
public static class State
{
    public const string PRIMARY_CAMPAIGN = "primary";

    /// Least real seconds between two unforced polls of any holders.
    public const float timeBetweenRequests = 0.01f;

    /// Real time at which any holder last asked for data.
    public static float timeOfLastRequest = float.NegativeInfinity;

    public static readonly StatePoller<Profile?> profile = new(null, null, 2, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Dictionary<string, Champion>> champions = new([], null, 5, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Party> currentParty = new(new(), null, 2, onlyFetchWhenAskedFor: true);
    public static readonly StatePoller<Loadout> loadout = new(new(), null, 2, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Loadout> partyLoadout = new(new(), null, 2, alwaysPoll: true);
    public static readonly StatePoller<GetAllSkinsResponse> skins =
        new(new(), null, 300, alwaysPoll: true, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Dictionary<string, Level>> levels = new([], null, 1200, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Dictionary<string, CampaignData>> campaignData =
        new([], null, 1200, alwaysPoll: true, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<CampaignProgress> campaignProgress =
        new(new(), null, 1200, alwaysPoll: true, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Lootboxes> lootBoxes = new(new(), null, 300, alwaysPoll: true);
    public static readonly StatePoller<GetAllEmotesResponse> emotes =
        new(new(), null, 300, alwaysPoll: true, isRequiredForLoadingToFinish: true);

    /// Legends of other players that screens fetched one at a time, by key.
    public static readonly Dictionary<string, Champion> championCache = [];
}
