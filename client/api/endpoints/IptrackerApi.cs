using Quorvale.Api.Client;

namespace Quorvale.Api;

// Accounts that share addresses.
public partial class IptrackerApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetMostUsedIps(GetMostUsedIpsDelegate done, GetMostUsedIpsFailedDelegate? failed = null) =>
        Call<MostUsedIpData>(GET, "/iptracker", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAccountsAttachedtoUsers(
        string? userKey,
        GetAccountsAttachedtoUsersDelegate done,
        GetAccountsAttachedtoUsersFailedDelegate? failed = null
    ) => Call<UserConnectedResponse>(GET, $"/iptracker/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);
}
