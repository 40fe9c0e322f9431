/*
 * Starts, lists and ends trainings by sending requests whose outcome comes back through the
 * callbacks. A training is started with a legend's key and a stat, and the Training in the answer
 * describes it. Cancelling, finalizing and skipping then take a training's key, not the legend's.
 * They answer with a StatusResponse, so the remaining trainings have to be read again with
 * GetAllTrainingForUser.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Trainings of legends' attributes, which take time.
public partial class TrainingApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void CancelTraining(string? trainingKey, CancelTrainingDelegate done, CancelTrainingFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/training/{trainingKey}/cancel", done.Invoke, (failed ?? Ignore).Invoke);

    public static void FinalizeTraining(
        string? trainingKey,
        FinalizeTrainingDelegate done,
        FinalizeTrainingFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/training/{trainingKey}/finalize", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllTrainingForUser(GetAllTrainingForUserDelegate done, GetAllTrainingForUserFailedDelegate? failed = null) =>
        Call<AllTraining>(GET, "/training", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SendNotifications(SendNotificationsDelegate done, SendNotificationsFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, "/training/sendnotifications", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SkipTraining(string? trainingKey, SkipTrainingDelegate done, SkipTrainingFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/training/{trainingKey}/skip", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The stat takes the same place in the path as the words "cancel", "finalize" and "skip" of
    /// the methods above, so a stat with one of these names would give their path.
    /// </summary>
    public static void StartTraining(
        string? championKey,
        string? stat,
        StartTrainingDelegate done,
        StartTrainingFailedDelegate? failed = null
    ) => Call<Training>(POST, $"/training/{championKey}/{stat}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The third segment sets it apart from StartTraining: "c1", "speed" and "armor" give
    /// "/training/c1/speed/armor". A null statToUnTrain sets a Fault and does not fall back to the
    /// shorter path.
    /// </summary>
    public static void StartTrainingWhenFullyTrained(
        string? championKey,
        string? stat,
        string? statToUnTrain,
        StartTrainingWhenFullyTrainedDelegate done,
        StartTrainingWhenFullyTrainedFailedDelegate? failed = null
    ) => Call<Training>(POST, $"/training/{championKey}/{stat}/{statToUnTrain}", done.Invoke, (failed ?? Ignore).Invoke);
}
