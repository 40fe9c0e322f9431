/*
 * Reads and changes champions through the inherited Call, which puts the arguments into the path,
 * or the body for an update, and later hands the parsed record to done. Changes answer with a
 * Champion, so the caller can refresh its copy without a second request.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Legends that players own.
public partial class ChampionApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetChampion(string? champion, GetChampionDelegate done, GetChampionFailedDelegate? failed = null) =>
        Call<Champion>(GET, $"/champion/{champion}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetChampionDetailed(
        string? champion,
        GetChampionDetailedDelegate done,
        GetChampionDetailedFailedDelegate? failed = null
    ) => Call<Champion>(GET, $"/champion/{champion}/detailed", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Takes no user key, unlike GetUsersChampions, though both answers are read as
    /// ChampionsResponse.
    /// </summary>
    public static void GetChampions(GetChampionsDelegate done, GetChampionsFailedDelegate? failed = null) =>
        Call<ChampionsResponse>(GET, "/champion", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetUsersChampions(string? userKey, GetUsersChampionsDelegate done, GetUsersChampionsFailedDelegate? failed = null) =>
        Call<ChampionsResponse>(GET, $"/user/{userKey}/champions", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The record goes out as the JSON body. If it is null, Call throws ApiException 400 with
    /// "Missing required parameter 'championUpdateData' when calling UpdateChampion", and neither
    /// callback runs.
    /// </summary>
    public static void UpdateChampion(
        string? champion,
        ChampionUpdateData? championUpdateData,
        UpdateChampionDelegate done,
        UpdateChampionFailedDelegate? failed = null
    ) => Call<Champion>(POST, $"/champion/{champion}", done.Invoke, (failed ?? Ignore).Invoke, championUpdateData);

    public static void UpdateChampionsLegendSpell(
        string? champion,
        string? legendSpell,
        UpdateChampionsLegendSpellDelegate done,
        UpdateChampionsLegendSpellFailedDelegate? failed = null
    ) => Call<Champion>(POST, $"/champion/{champion}/legendspell/{legendSpell}", done.Invoke, (failed ?? Ignore).Invoke);
}
