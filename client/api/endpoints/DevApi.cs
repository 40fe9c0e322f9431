using Quorvale.Api.Client;

namespace Quorvale.Api;

// Developer commands that set up the player's account for testing.
public partial class DevApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void DevCommand(string? command, DevCommandDelegate done, DevCommandFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/dev/{command}", done.Invoke, (failed ?? Ignore).Invoke);
}
