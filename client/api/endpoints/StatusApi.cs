using Quorvale.Api.Client;

namespace Quorvale.Api;

// The server's status. It needs no login, so it also serves as a ping.
public partial class StatusApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void Get(GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<ServerStatusResponse>(GET, "/", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void GetStats(GetStatsDelegate done, GetStatsFailedDelegate? failed = null) =>
        Call<ServerStatusResponse>(GET, "/stats", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);
}
