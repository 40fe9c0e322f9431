/*
 * Turns campaign operations into HTTP requests and returns before the answer is in; the result
 * comes later through one of the two callbacks. The inherited Call reads a 2xx or 304 answer as
 * the record type named in its type argument and passes other statuses, with the answer's text, to
 * failed. A request that gets no answer, or an answer that cannot be parsed, reaches failed as
 * 500. A faulty route throws ApiException in the caller instead, before anything is sent.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Campaigns, and the player's progress in them.
public partial class CampaignApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    /// <summary>
    /// Invoke converts the named delegate to the Action type that Call expects; without a failed
    /// callback, Ignore swallows the error.
    /// </summary>
    public static void GetCampaignData(string? campaignName, GetCampaignDataDelegate done, GetCampaignDataFailedDelegate? failed = null) =>
        Call<CampaignData>(GET, $"/campaign/{campaignName}/data", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetCampaignProgress(GetCampaignProgressDelegate done, GetCampaignProgressFailedDelegate? failed = null) =>
        Call<CampaignProgress>(GET, "/user/campaign", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The answer is a SuccessResponse without progress data, so a caller that shows progress has
    /// to fetch it again.
    /// </summary>
    public static void DeleteUserProgressInALevel(
        string? levelId,
        DeleteUserProgressInALevelDelegate done,
        DeleteUserProgressInALevelFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, $"/user/campaign/{levelId}/delete", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// No body is sent: the level id in the path is the only argument passed on.
    /// </summary>
    public static void UpdateUserProgressInALevel(
        string? levelId,
        UpdateUserProgressInALevelDelegate done,
        UpdateUserProgressInALevelFailedDelegate? failed = null
    ) => Call<LevelProgress>(POST, $"/user/campaign/{levelId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetCampaigns(GetCampaignsDelegate done, GetCampaignsFailedDelegate? failed = null) =>
        Call<CampaignList>(GET, "/campaign", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetCampaign(string? campaignName, GetCampaignDelegate done, GetCampaignFailedDelegate? failed = null) =>
        Call<Campaign>(GET, $"/campaign/{campaignName}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateCampaign(string? campaignName, CreateCampaignDelegate done, CreateCampaignFailedDelegate? failed = null) =>
        Call<Campaign>(POST, $"/campaign/{campaignName}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void AddLevelToCampaign(
        string? campaignName,
        string? levelId,
        AddLevelToCampaignDelegate done,
        AddLevelToCampaignFailedDelegate? failed = null
    ) => Call<Campaign>(POST, $"/campaign/{campaignName}/addlevel/{levelId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RemoveLevelFromCampaign(
        string? campaignName,
        string? levelId,
        RemoveLevelFromCampaignDelegate done,
        RemoveLevelFromCampaignFailedDelegate? failed = null
    ) => Call<Campaign>(POST, $"/campaign/{campaignName}/removelevel/{levelId}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The direction becomes the last path segment and is not compared here with a list of allowed
    /// words.
    /// </summary>
    public static void MoveOrderOfLevelInCampaign(
        string? campaignName,
        string? levelId,
        string? direction,
        MoveOrderOfLevelInCampaignDelegate done,
        MoveOrderOfLevelInCampaignFailedDelegate? failed = null
    ) => Call<Campaign>(POST, $"/campaign/{campaignName}/movelevel/{levelId}/{direction}", done.Invoke, (failed ?? Ignore).Invoke);
}
