/*
 * Forwards two administration requests to Call, passing the typed callbacks on through Invoke
 * because delegate types do not convert into each other.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Administration of the server.
public partial class AdminApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void Reset(ResetDelegate done, ResetFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, "/admin/reset", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Goes out without the token, unlike Reset, which keeps the default.
    /// </summary>
    public static void GetVersionedLevel(
        string? versionedLevelId,
        GetVersionedLevelDelegate done,
        GetVersionedLevelFailedDelegate? failed = null
    ) => Call<VersionedLevel>(GET, $"/level/{versionedLevelId}", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);
}
