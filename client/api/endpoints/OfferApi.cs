using Quorvale.Api.Client;

namespace Quorvale.Api;

// Hiring and selling legends.
public partial class OfferApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void BuyChampion(string? championClass, BuyChampionDelegate done, BuyChampionFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/offer/buy/{championClass}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetInititalOnboardingOfferForUser(
        GetInititalOnboardingOfferForUserDelegate done,
        GetInititalOnboardingOfferForUserFailedDelegate? failed = null
    ) => Call<Offers>(GET, "/offer/onboarding", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetOfferForUser(GetOfferForUserDelegate done, GetOfferForUserFailedDelegate? failed = null) =>
        Call<Offers>(GET, "/offer", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HireChampion(string? championKey, HireChampionDelegate done, HireChampionFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/offer/hire/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HireChampionWithCoins(
        string? championKey,
        HireChampionWithCoinsDelegate done,
        HireChampionWithCoinsFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/offer/hire/{championKey}/coins", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HireChampionWithGems(
        string? championKey,
        HireChampionWithGemsDelegate done,
        HireChampionWithGemsFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/offer/hire/{championKey}/gems", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HireChampionWithLegendTokens(
        string? championKey,
        HireChampionWithLegendTokensDelegate done,
        HireChampionWithLegendTokensFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/offer/hire/{championKey}/legendTokens", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RefreshOfferForUser(RefreshOfferForUserDelegate done, RefreshOfferForUserFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, "/offer/refresh", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SellChampion(string? championKey, SellChampionDelegate done, SellChampionFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/offer/sell/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);
}
