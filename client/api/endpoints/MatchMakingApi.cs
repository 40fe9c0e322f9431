using Quorvale.Api.Client;

namespace Quorvale.Api;

// The queues in which players wait for a match.
public partial class MatchMakingApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void JoinMatchMakingQueue(JoinMatchMakingQueueDelegate done, JoinMatchMakingQueueFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/matchmaking/join", done.Invoke, (failed ?? Ignore).Invoke);

    public static void JoinMatchMakingQueueSolo(
        JoinMatchMakingQueueSoloDelegate done,
        JoinMatchMakingQueueSoloFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, "/matchmaking/join/solo", done.Invoke, (failed ?? Ignore).Invoke);

    public static void JoinMatchMakingQueueDuo(
        JoinMatchMakingQueueDuoDelegate done,
        JoinMatchMakingQueueDuoFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, "/matchmaking/join/duo", done.Invoke, (failed ?? Ignore).Invoke);

    public static void JoinMatchMakingQueueCoop(
        JoinMatchMakingQueueCoopDelegate done,
        JoinMatchMakingQueueCoopFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, "/matchmaking/join/coop", done.Invoke, (failed ?? Ignore).Invoke);

    public static void JoinMatchMakingQueueCasual(
        JoinMatchMakingQueueCasualDelegate done,
        JoinMatchMakingQueueCasualFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, "/matchmaking/join/casual", done.Invoke, (failed ?? Ignore).Invoke);

    public static void LeaveMatchMakingQueue(LeaveMatchMakingQueueDelegate done, LeaveMatchMakingQueueFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/matchmaking/leave", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CheckStatus(CheckStatusDelegate done, CheckStatusFailedDelegate? failed = null) =>
        Call<MatchMakingStatus>(GET, "/matchmaking/status", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetMatchMakingQueue(GetMatchMakingQueueDelegate done, GetMatchMakingQueueFailedDelegate? failed = null) =>
        Call<string>(GET, "/matchmaking", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetRecentMatches(GetRecentMatchesDelegate done, GetRecentMatchesFailedDelegate? failed = null) =>
        Call<string>(GET, "/matchmaking/recent", done.Invoke, (failed ?? Ignore).Invoke);

    public static void UpdateMatchmaking(UpdateMatchmakingDelegate done, UpdateMatchmakingFailedDelegate? failed = null) =>
        Call<SuccessResponse>(GET, "/matchmaking/update", done.Invoke, (failed ?? Ignore).Invoke);
}
