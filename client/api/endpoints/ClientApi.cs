/*
 * Looks up, sets and deletes client versions through the inherited Call. Paths under
 * /client/version take a version or nothing, while those under /client/versiontag start from a
 * tag, so the two kinds of argument must not be swapped.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Versions of the client that the server knows.
public partial class ClientApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void CheckVersion(string? version, CheckVersionDelegate done, CheckVersionFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, $"/client/version/{version}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The answer is parsed straight into a list, which can be null in done.
    /// </summary>
    public static void GetAllVersions(GetAllVersionsDelegate done, GetAllVersionsFailedDelegate? failed = null) =>
        Call<List<ClientVersion>>(GET, "/client/version", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetVersion(string? tag, GetVersionDelegate done, GetVersionFailedDelegate? failed = null) =>
        Call<ClientVersion>(GET, $"/client/versiontag/{tag}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Both values travel in the path, tag first, and no body is sent.
    /// </summary>
    public static void SetVersion(string? tag, string? version, SetVersionDelegate done, SetVersionFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/client/versiontag/{tag}/set/{version}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void DeleteVersion(string? tag, DeleteVersionDelegate done, DeleteVersionFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, $"/client/versiontag/{tag}/delete", done.Invoke, (failed ?? Ignore).Invoke);
}
