/*
 * Reads, creates and tags tuning tables, each addressed by its version as one path segment.
 * GetTuner and CreateTuner share a path and differ in the verb. Results arrive through done or
 * failed.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Stored tuning tables.
public partial class TunerApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetTuner(string? version, GetTunerDelegate done, GetTunerFailedDelegate? failed = null) =>
        Call<TunerResponse>(GET, $"/tuner/{version}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateTuner(
        string? version,
        TunerData? tunerData,
        CreateTunerDelegate done,
        CreateTunerFailedDelegate? failed = null
    ) => Call<TunerResponse>(POST, $"/tuner/{version}", done.Invoke, (failed ?? Ignore).Invoke, tunerData);

    /// <summary>
    /// The answer type is string, so the caller gets text and not a TunerData object.
    /// </summary>
    public static void GetTunerData(string? version, GetTunerDataDelegate done, GetTunerDataFailedDelegate? failed = null) =>
        Call<string>(GET, $"/tuner/{version}/data", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Sent without the token, unlike the other calls of this class.
    /// </summary>
    public static void GetTuners(GetTunersDelegate done, GetTunersFailedDelegate? failed = null) =>
        Call<TunersResponse>(GET, "/tuner", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    /// <summary>
    /// A tag of "data" would give the same verb and path as GetTunerData.
    /// </summary>
    public static void TagTuner(string? version, string? tag, TagTunerDelegate done, TagTunerFailedDelegate? failed = null) =>
        Call<SuccessResponse>(GET, $"/tuner/{version}/{tag}", done.Invoke, (failed ?? Ignore).Invoke);
}
