using Quorvale.Api.Client;

namespace Quorvale.Api;

// Matches: the players' calls, followed by those of game servers and administrators.
public partial class MatchApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void StartLevel(string? levelId, StartLevelDelegate done, StartLevelFailedDelegate? failed = null) =>
        Call<Match>(POST, $"/match/level/{levelId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void StartLevelWithDifficulty(
        string? levelId,
        string? difficulty,
        StartLevelWithDifficultyDelegate done,
        StartLevelWithDifficultyFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/level/{levelId}/{difficulty}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateSinglePlayerMatch(
        CreateSinglePlayerMatchDelegate done,
        CreateSinglePlayerMatchFailedDelegate? failed = null
    ) => Call<Match>(POST, "/match/createsingleplayer", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CurrentMatch(CurrentMatchDelegate done, CurrentMatchFailedDelegate? failed = null) =>
        Call<Match>(GET, "/match/current", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ReadyToStartMatch(
        string? matchKey,
        ReadyToStartMatchDelegate done,
        ReadyToStartMatchFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/ready", done.Invoke, (failed ?? Ignore).Invoke);

    public static void UserSelfResignedMatch(
        string? matchKey,
        UserSelfResignedMatchDelegate done,
        UserSelfResignedMatchFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/resign", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RedeemReward(string? matchKey, RedeemRewardDelegate done, RedeemRewardFailedDelegate? failed = null) =>
        Call<MatchRedeemRewardData>(POST, $"/match/{matchKey}/redeemreward", done.Invoke, (failed ?? Ignore).Invoke);

    public static void MatchHistory(MatchHistoryDelegate done, MatchHistoryFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, "/match/history", done.Invoke, (failed ?? Ignore).Invoke);

    public static void MatchHistoryForUser(
        string? userKey,
        MatchHistoryForUserDelegate done,
        MatchHistoryForUserFailedDelegate? failed = null
    ) => Call<MatchesResponse>(GET, $"/match/history/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetActiveMatches(GetActiveMatchesDelegate done, GetActiveMatchesFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, "/match", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetSpectateMatches(GetSpectateMatchesDelegate done, GetSpectateMatchesFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, "/match/spectate", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatchesTutorialJustStarted(
        GetRecentMatchesTutorialJustStartedDelegate done,
        GetRecentMatchesTutorialJustStartedFailedDelegate? failed = null
    ) => Call<MatchesResponse>(GET, "/match/recent/tutorial/juststarted", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetMatch(string? matchKey, GetMatchDelegate done, GetMatchFailedDelegate? failed = null) =>
        Call<Match>(GET, $"/match/{matchKey}", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void GetMatchDetailed(string? matchKey, GetMatchDetailedDelegate done, GetMatchDetailedFailedDelegate? failed = null) =>
        Call<Match>(GET, $"/match/{matchKey}/detailed", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void JoinedMatchUser(
        string? matchKey,
        string? userKey,
        JoinedMatchUserDelegate done,
        JoinedMatchUserFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/joined/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ReadyToStartMatchUser(
        string? matchKey,
        string? userKey,
        ReadyToStartMatchUserDelegate done,
        ReadyToStartMatchUserFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/ready/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void UserResignedMatch(
        string? matchKey,
        string? userKey,
        UserResignedMatchDelegate done,
        UserResignedMatchFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/resign/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void WaitingToStart(string? gameserver, WaitingToStartDelegate done, WaitingToStartFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, $"/match/waitingtostart/{gameserver}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void StartedLoadingMatch(
        string? matchKey,
        StartedLoadingMatchDelegate done,
        StartedLoadingMatchFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/startedloading", done.Invoke, (failed ?? Ignore).Invoke);

    public static void LoadMatch(string? matchKey, LoadMatchDelegate done, LoadMatchFailedDelegate? failed = null) =>
        Call<Match>(POST, $"/match/{matchKey}/load", done.Invoke, (failed ?? Ignore).Invoke);

    public static void StartMatch(string? matchKey, StartMatchDelegate done, StartMatchFailedDelegate? failed = null) =>
        Call<Match>(GET, $"/match/{matchKey}/start", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HeartBeat(
        string? matchKey,
        MatchHeartBeat? matchHeartBeatData,
        HeartBeatDelegate done,
        HeartBeatFailedDelegate? failed = null
    ) => Call<Match>(GET, $"/match/{matchKey}/heartbeat", done.Invoke, (failed ?? Ignore).Invoke, matchHeartBeatData);

    public static void ReportStatistics(
        string? matchKey,
        Statistics? statistics,
        ReportStatisticsDelegate done,
        ReportStatisticsFailedDelegate? failed = null
    ) => Call<Match>(POST, $"/match/{matchKey}/statistics", done.Invoke, (failed ?? Ignore).Invoke, statistics);

    public static void EndMatch(
        string? matchKey,
        MatchEndData? matchEndData,
        EndMatchDelegate done,
        EndMatchFailedDelegate? failed = null
    ) => Call<Match>(GET, $"/match/{matchKey}/end", done.Invoke, (failed ?? Ignore).Invoke, matchEndData);

    public static void GetUsersCurrentMatch(
        string? userKey,
        GetUsersCurrentMatchDelegate done,
        GetUsersCurrentMatchFailedDelegate? failed = null
    ) => Call<Match>(GET, $"/match/current/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void StartTestMatch(StartTestMatchDelegate done, StartTestMatchFailedDelegate? failed = null) =>
        Call<Match>(POST, "/match/starttestmatch", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetMatchmakingEvents(GetMatchmakingEventsDelegate done, GetMatchmakingEventsFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, "/matchmaking/events", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatches(GetRecentMatchesDelegate done, GetRecentMatchesFailedDelegate? failed = null) =>
        Call<MatchesResponse>(GET, "/match/recent", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatchesCompleted(
        GetRecentMatchesCompletedDelegate done,
        GetRecentMatchesCompletedFailedDelegate? failed = null
    ) => Call<MatchesResponse>(GET, "/match/recent/completed", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatchesFailedRequest(
        GetRecentMatchesFailedRequestDelegate done,
        GetRecentMatchesFailedRequestFailedDelegate? failed = null
    ) => Call<MatchesResponse>(GET, "/match/recent/failed", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatchesTutorial(
        GetRecentMatchesTutorialDelegate done,
        GetRecentMatchesTutorialFailedDelegate? failed = null
    ) => Call<MatchesResponse>(GET, "/match/recent/tutorial", done.Invoke, (failed ?? Ignore).Invoke);
}
