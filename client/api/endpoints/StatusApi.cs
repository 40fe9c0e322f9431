using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Quorvale.Api;

// The server's state; answered without any login, so it also tells whether the server can be reached.
public partial class StatusApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void Get(GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<ServerStatusResponse>(GET, "/", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void GetStats(GetStatsDelegate done, GetStatsFailedDelegate? failed = null) =>
        Call<ServerStatusResponse>(GET, "/stats", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);
}
