/*
 * Reads the player's progression and reports changes to it through Call, which gets the callbacks.
 * The two changes answer with a StatusResponse, so the new Progression has to be fetched with
 * GetProgressionForUser.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The player's unlocked buildings and tutorial progress.
public partial class ProgressionApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetProgressionForUser(GetProgressionForUserDelegate done, GetProgressionForUserFailedDelegate? failed = null) =>
        Call<Progression>(GET, "/progression", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ReportTutorialStepFinished(
        string? stepFinished,
        ReportTutorialStepFinishedDelegate done,
        ReportTutorialStepFinishedFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/progression/tutorial/{stepFinished}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The name directly follows "/progression/", so "Forge" gives "/progression/Forge", while
    /// tutorial steps have a segment of their own before the argument.
    /// </summary>
    public static void UnlockBuilding(string? buildingName, UnlockBuildingDelegate done, UnlockBuildingFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/progression/{buildingName}", done.Invoke, (failed ?? Ignore).Invoke);
}
