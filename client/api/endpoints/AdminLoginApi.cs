/*
 * Asks the server for an administrator login by password, without a token, and gives the answer to
 * the callback.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Login of administrators.
public partial class AdminLoginApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void Get(string? password, GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<AdminLoginResponse>(GET, $"/adminlogin?password={password}", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);
}
