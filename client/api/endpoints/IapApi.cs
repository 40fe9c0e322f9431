using Quorvale.Api.Client;

namespace Quorvale.Api;

// The store's catalogue.
public partial class IapApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void CreateOrUpdate(
        string? iapId,
        Iap? updateData,
        CreateOrUpdateDelegate done,
        CreateOrUpdateFailedDelegate? failed = null
    ) => Call<Iap>(POST, $"/iap/{iapId}", done.Invoke, (failed ?? Ignore).Invoke, updateData);

    public static void Delete(string? iapId, DeleteDelegate done, DeleteFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/iap/{iapId}/delete", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Get(string? iapId, GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<Iap>(GET, $"/iap/{iapId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllIaps(GetAllIapsDelegate done, GetAllIapsFailedDelegate? failed = null) =>
        Call<GetAllIapsResponse>(GET, "/iap", done.Invoke, (failed ?? Ignore).Invoke);
}
