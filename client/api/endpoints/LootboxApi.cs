using Quorvale.Api.Client;

namespace Quorvale.Api;

// Loot boxes.
public partial class LootboxApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetLootBoxesForUser(GetLootBoxesForUserDelegate done, GetLootBoxesForUserFailedDelegate? failed = null) =>
        Call<Lootboxes>(GET, "/lootbox", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLootBoxesForUserWithKey(
        string? userKey,
        GetLootBoxesForUserWithKeyDelegate done,
        GetLootBoxesForUserWithKeyFailedDelegate? failed = null
    ) => Call<Lootboxes>(GET, $"/lootbox/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GiveLootBoxOfType(
        string? userKey,
        string? lootBoxType,
        GiveLootBoxOfTypeDelegate done,
        GiveLootBoxOfTypeFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/lootbox/award/{userKey}/{lootBoxType}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void OpenLootBoxOfType(
        string? lootBoxType,
        OpenLootBoxOfTypeDelegate done,
        OpenLootBoxOfTypeFailedDelegate? failed = null
    ) => Call<LootBoxRewards>(POST, $"/lootbox/{lootBoxType}", done.Invoke, (failed ?? Ignore).Invoke);
}
