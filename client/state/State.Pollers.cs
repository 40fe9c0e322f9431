/*
 * Sets up the polling of server data: each record gets a poller with a start value, a fetch method
 * and a period, and an array lists the pollers for the loops of this class. `Update` goes through
 * that array once a frame, and `Refresh`, `Clear`, `HasState` and `LoadedRatio` use it too, so a
 * poller missing there would be left out of them all. Static fields are initialized in textual
 * order: the array has to stay below the pollers, or it would be filled with nulls. `Update` polls
 * nothing but `tuner` until that has data and a login token is set.
 */
namespace Quorvale;

// One poller for each kind of server record, with its fetch method and its period in seconds.
public static partial class State
{
    /// <summary>
    /// Null until a profile has arrived, and readers test for that: the login saved in the cloud is
    /// not compared before. As the first in the array it goes ahead of the others when several are
    /// due.
    /// </summary>
    public static readonly StatePoller<Profile?> profile = new(null, UpdateProfile, 2, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Dictionary<string, Champion>> champions = new(
        [],
        UpdateChampions,
        5,
        isRequiredForLoadingToFinish: true
    );
    /// <summary>
    /// No poller that fetches only when asked for is also required for loading. Keep it so:
    /// `HasState` waits for all required ones, and one that nobody asks for could hold the town
    /// back.
    /// </summary>
    public static readonly StatePoller<Party> currentParty = new(new(), UpdateCurrentParty, 2, onlyFetchWhenAskedFor: true);
    /// <summary>
    /// `Refresh` passes over this poller while it has unsent edits, since a forced fetch could
    /// bring back the server's older lanes.
    /// </summary>
    public static readonly StatePoller<Loadout> loadout = new(new(), UpdateLoadout, 2, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Loadout> partyLoadout = new(new(), UpdatePartyLoadout, 2, alwaysPoll: true);
    public static readonly StatePoller<UsersOnlineResponse> usersOnline = new(new(), UpdateUsersOnline, 15, alwaysPoll: true);
    public static readonly StatePoller<ListProfileResponse> userProfilesOnline = new(
        new(),
        UpdateUserProfilesOnline,
        60,
        alwaysPoll: true,
        onlyFetchWhenAskedFor: true
    );
    /// <summary>
    /// `Update` polls this one on its own before it checks for a login token, so the tables can
    /// arrive while nobody is logged in. Afterwards the loop meets it again at its place in the
    /// array.
    /// </summary>
    public static readonly StatePoller<TunerResponse?> tuner = new(null, UpdateTuner, 2, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Offers?> offers = new(null, UpdateOffers, 10);
    public static readonly StatePoller<GetAllIapsResponse> iaps = new(new(), UpdateIaps, 90);
    public static readonly StatePoller<ChatMessageHistory?> chatMessageHistory = new(
        null,
        UpdateChatMessageHistory,
        5,
        onlyFetchWhenAskedFor: true
    );
    public static readonly StatePoller<AllNewsResponse?> allNews = new(null, UpdateAllNews, 4);
    public static readonly StatePoller<ListProfileResponse?> leaderboard = new(null, UpdateLeaderboard, 5, onlyFetchWhenAskedFor: true);
    public static readonly StatePoller<UserStateBundle> stateBundler = new(new(), UpdateStateBundle, 1.5f, alwaysPoll: true);
    /// <summary>
    /// Five minutes would be long to show a wrong state, so `AskAgainAfterSilence` forces a fetch
    /// once the server answers again.
    /// </summary>
    public static readonly StatePoller<AllTraining> training = new(new(), UpdateTraining, 300, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<StatusResponse> clientVersion = new(
        new(),
        UpdateClientVersion,
        1200,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<GetAllSkinsResponse> skins = new(
        new(),
        UpdateSkins,
        300,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<Dictionary<string, Level>> levels = new([], UpdateLevels, 1200, isRequiredForLoadingToFinish: true);
    public static readonly StatePoller<Dictionary<string, CampaignData>> campaignData = new(
        [],
        UpdateCampaignData,
        1200,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<FriendsResponse> friends = new(new(), UpdateFriends, 30);
    public static readonly StatePoller<CampaignProgress> campaignProgress = new(
        new(),
        UpdateCampaignProgress,
        1200,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    /// <summary>
    /// Starts as a new match, yet the type also allows null, so readers have to cope with both.
    /// </summary>
    public static readonly StatePoller<Match?> currentMatch = new(new(), UpdateCurrentMatch, 2, onlyFetchWhenAskedFor: true);
    public static readonly StatePoller<MatchMakingStatus> matchMakingStatus = new(
        new(),
        UpdateMatchMakingStatus,
        2,
        onlyFetchWhenAskedFor: true
    );
    public static readonly StatePoller<List<Match>> matchHistory = new([], UpdateMatchHistory, 1200, onlyFetchWhenAskedFor: true);
    /// <summary>
    /// One of 13 required pollers among 33. `HasState` can thus be true at a `LoadedRatio` of 13 /
    /// 33, about 0.39, so the ratio cannot tell whether the town may open.
    /// </summary>
    public static readonly StatePoller<ServerStatusResponse> serverStatus = new(
        new(),
        UpdateServerStatus,
        30,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<ServerStatusResponse> serverStatsAdmin = new(new(), UpdateServerStatsAdmin, 15, alwaysPoll: true);
    public static readonly StatePoller<Lootboxes> lootBoxes = new(new(), UpdateLootBoxes, 300, alwaysPoll: true);
    public static readonly StatePoller<Progression> progression = new(
        new(),
        UpdateProgression,
        300,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<GetAllEmotesResponse> emotes = new(
        new(),
        UpdateEmotes,
        300,
        alwaysPoll: true,
        isRequiredForLoadingToFinish: true
    );
    public static readonly StatePoller<Season> season = new(new(), UpdateSeason, 300, alwaysPoll: true);
    public static readonly StatePoller<SeasonProgress> seasonProgress = new(new(), UpdateSeasonProgress, 90, alwaysPoll: true);
    public static readonly StatePoller<DiscordData> discordData = new(new(), UpdateDiscordData, 120);
    public static readonly StatePoller<LoadoutsResponse> savedLoadouts = new(new(), UpdateSavedLoaoduts, 90);

    // In order of priority: when several are due, the first one sends its request.
    static readonly IStatePoller[] statePollers =
    [
        profile,
        champions,
        currentParty,
        loadout,
        partyLoadout,
        usersOnline,
        userProfilesOnline,
        tuner,
        offers,
        iaps,
        chatMessageHistory,
        allNews,
        leaderboard,
        stateBundler,
        training,
        clientVersion,
        skins,
        levels,
        campaignData,
        friends,
        campaignProgress,
        currentMatch,
        matchMakingStatus,
        matchHistory,
        serverStatus,
        serverStatsAdmin,
        lootBoxes,
        progression,
        emotes,
        season,
        seasonProgress,
        discordData,
        savedLoadouts,
    ];
}
