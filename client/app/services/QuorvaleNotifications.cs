using Quorvale;

/// Tells the player when a legend's training is over, also outside the game's window.
public sealed class QuorvaleNotifications : Component
{
    const int Most = 2;

    /// Absent where the desktop has none.
    public static INotifications? gameNotificationsManager;

    static readonly List<(DateTime Time, string Text)> scheduled = [];

    /// Takes the place of all that were scheduled before.
    public static void RefreshTrainingNotifications()
    {
        if (!State.champions.HasState() || !State.training.HasState())
            return;
        scheduled.Clear();
        foreach (var training in State.training.t.Training ?? [])
            if (
                scheduled.Count < Most
                && State.champions.t.TryGetValue(training.Champion ?? "", out var legend)
                && TimeHelpers.Read(training.DateToFinish) is { } finish
                && finish > Time.Utc
            )
                scheduled.Add((finish, $"{legend.Name} {Localization.Localize("has finished training")}"));
    }

    protected override void Step()
    {
        for (int i = scheduled.Count - 1; i >= 0; i--)
            if (scheduled[i].Time <= Time.Utc)
            {
                gameNotificationsManager?.Show(Localization.Localize("Training Finished"), scheduled[i].Text);
                scheduled.RemoveAt(i);
            }
    }
}
