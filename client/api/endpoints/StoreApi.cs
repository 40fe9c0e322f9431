using Quorvale.Api.Client;

namespace Quorvale.Api;

// The test store, which only the local server has.
public partial class StoreApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetProducts(GetProductsDelegate done, GetProductsFailedDelegate? failed = null) =>
        Call<StoreProducts>(GET, "/store", done.Invoke, (failed ?? Ignore).Invoke);

    // The client makes up the order's key. Sending the same key again credits nothing more.
    public static void Buy(string? storeId, string? orderKey, BuyDelegate done, BuyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/store/{storeId}/buy/{orderKey}", done.Invoke, (failed ?? Ignore).Invoke);
}
