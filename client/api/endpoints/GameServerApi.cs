using Quorvale.Api.Client;

namespace Quorvale.Api;

// The game servers that matches run on.
public partial class GameServerApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetGameServerAdminInfo(
        string? gameServerKey,
        GetGameServerAdminInfoDelegate done,
        GetGameServerAdminInfoFailedDelegate? failed = null
    ) => Call<GameServerAdminInfo>(GET, $"/gameserver/{gameServerKey}", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void HeartBeat(HeartBeatData? heartBeatData, HeartBeatDelegate done, HeartBeatFailedDelegate? failed = null) =>
        Call<GameServer>(GET, "/gameserver", done.Invoke, (failed ?? Ignore).Invoke, heartBeatData);

    public static void ListAliveGameServers(ListAliveGameServersDelegate done, ListAliveGameServersFailedDelegate? failed = null) =>
        Call<GameServersResponse>(GET, "/gameserver/alive", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ListGameServers(ListGameServersDelegate done, ListGameServersFailedDelegate? failed = null) =>
        Call<GameServersResponse>(GET, "/gameserver", done.Invoke, (failed ?? Ignore).Invoke);

    public static void MarkForShutdown(string? hostname, MarkForShutdownDelegate done, MarkForShutdownFailedDelegate? failed = null) =>
        Call<GameServer>(GET, $"/gameserver/{hostname}/shutdown", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void Report(ReportData? reportData, ReportDelegate done, ReportFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/gameserver/report", done.Invoke, (failed ?? Ignore).Invoke, reportData);

    public static void Update(UpdateDelegate done, UpdateFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, "/gameserver/update", done.Invoke, (failed ?? Ignore).Invoke);
}
