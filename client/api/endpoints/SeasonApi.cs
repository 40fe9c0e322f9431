/*
 * Covers reading seasons, claiming their rewards and editing the rewards of a season. Each method
 * passes Call a path and the type to expect, and the result comes back through done or failed.
 * Reads use GET and changes use POST, so two methods may share the start of a path. Editing
 * addresses a reward from the outside in: the season, then the season reward, then the single
 * reward within it.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The season and its rewards.
public partial class SeasonApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    /// <summary>
    /// Takes no reward data and no key for the added reward; what was added has to be read from the
    /// SeasonReward in the answer.
    /// </summary>
    public static void AddRewardToALevel(
        string? seasonKey,
        string? seasonRewardKey,
        AddRewardToALevelDelegate done,
        AddRewardToALevelFailedDelegate? failed = null
    ) => Call<SeasonReward>(POST, $"/season/{seasonKey}/reward/{seasonRewardKey}/add", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Shares its answer type with ClaimSingleReward, so one handler can show the rewards of both.
    /// </summary>
    public static void ClaimAllRewards(ClaimAllRewardsDelegate done, ClaimAllRewardsFailedDelegate? failed = null) =>
        Call<ClaimedSeasonRewards>(POST, "/season/claim", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// A null rewardKey sets a Fault in Route; it does not turn the call into ClaimAllRewards.
    /// </summary>
    public static void ClaimSingleReward(
        string? rewardKey,
        ClaimSingleRewardDelegate done,
        ClaimSingleRewardFailedDelegate? failed = null
    ) => Call<ClaimedSeasonRewards>(POST, $"/season/claim/{rewardKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllSeasons(GetAllSeasonsDelegate done, GetAllSeasonsFailedDelegate? failed = null) =>
        Call<GetAllSeasonsResponse>(GET, "/season/all", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetCurrentSeason(GetCurrentSeasonDelegate done, GetCurrentSeasonFailedDelegate? failed = null) =>
        Call<Season>(GET, "/season", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The key sits where other reads have a fixed word: "all" would give the path of
    /// GetAllSeasons, and "progress" that of GetSeasonProgress.
    /// </summary>
    public static void GetSeason(string? seasonKey, GetSeasonDelegate done, GetSeasonFailedDelegate? failed = null) =>
        Call<Season>(GET, $"/season/{seasonKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetSeasonProgress(GetSeasonProgressDelegate done, GetSeasonProgressFailedDelegate? failed = null) =>
        Call<SeasonProgress>(GET, "/season/progress", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RegenerateSeason(string? seasonKey, RegenerateSeasonDelegate done, RegenerateSeasonFailedDelegate? failed = null) =>
        Call<Season>(POST, $"/season/{seasonKey}/regenerate", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The three keys are all strings, so the compiler cannot catch a wrong order. "s1", "r2" and
    /// "x3" give "/season/s1/reward/r2/remove/x3".
    /// </summary>
    public static void RemoveRewardFromASeasonReward(
        string? seasonKey,
        string? seasonRewardKey,
        string? rewardKey,
        RemoveRewardFromASeasonRewardDelegate done,
        RemoveRewardFromASeasonRewardFailedDelegate? failed = null
    ) =>
        Call<SeasonReward>(
            POST,
            $"/season/{seasonKey}/reward/{seasonRewardKey}/remove/{rewardKey}",
            done.Invoke,
            (failed ?? Ignore).Invoke
        );

    /// <summary>
    /// The keys travel in the path and updateData separately, as the last argument of Call. Route
    /// sees just the keys, so a null updateData sets no Fault.
    /// </summary>
    public static void UpdateReward(
        string? seasonKey,
        string? seasonRewardKey,
        string? rewardKey,
        LootBoxReward? updateData,
        UpdateRewardDelegate done,
        UpdateRewardFailedDelegate? failed = null
    ) =>
        Call<LootBoxReward>(
            POST,
            $"/season/{seasonKey}/reward/{seasonRewardKey}/update/{rewardKey}",
            done.Invoke,
            (failed ?? Ignore).Invoke,
            updateData
        );
}
