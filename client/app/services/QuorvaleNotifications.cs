// Tells the player when a legend's training is over, also outside the game's window.
public sealed class QuorvaleNotifications : Component
{
    public const string trainingChannelId = "training";

    const int MaxScheduled = 2;

    // Null if the desktop has no notifications.
    public static INotifications? gameNotificationsManager;

    static readonly List<(string Title, string Body, DateTime Time)> scheduled = [];

    // The records for which notifications are scheduled.
    (AllTraining, Dictionary<string, Champion>) known;

    // Replaces all scheduled notifications.
    public static void RefreshTrainingNotifications()
    {
        if (!State.champions.HasState() || !State.training.HasState())
            return;
        Log.Debug("Refresh training notifications");
        RemoveAllTrainingNotifications();
        foreach (var training in State.training.t.Training ?? [])
            if (
                scheduled.Count < MaxScheduled
                && State.champions.t.TryGetValue(training.Champion ?? "", out var legend)
                && TimeHelpers.Read(training.DateToFinish) is { } finish
                && finish > Time.Utc
            )
                CreateTrainingNotification(
                    Localization.Localize("Training Finished"),
                    $"{legend.Name} {Localization.Localize("has finished training")}",
                    finish
                );
    }

    public static void RemoveAllTrainingNotifications() => scheduled.Clear();

    public static void CreateTrainingNotification(string title, string body, DateTime deliveryTime) =>
        scheduled.Add((title, body, deliveryTime));

    protected override void Step()
    {
        var records = (State.training.t, State.champions.t);
        if (known != records) // this runs in every scene, and the town takes all listeners with it when it ends
        {
            known = records;
            RefreshTrainingNotifications();
        }
        for (int i = scheduled.Count - 1; i >= 0; i--)
            if (scheduled[i].Time <= Time.Utc)
            {
                gameNotificationsManager?.Show(trainingChannelId, scheduled[i].Title, scheduled[i].Body);
                scheduled.RemoveAt(i);
            }
    }
}
