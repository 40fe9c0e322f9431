/*
 * Lets the test object act as the notification service and collects what it is told to show while
 * the headless host runs through a list of trainings.
 */
using Quorvale;

namespace Tests;

public sealed class TrainingNoticeTests : GameTest, INotifications
{
    readonly HeadlessHost host = FreshGame.Start();
    readonly List<string> seen = [];

    void INotifications.Show(string channel, string title, string text) => seen.Add($"{title}: {text}");

    [Fact]
    public void The_next_two_trainings_are_announced_when_they_are_over()
    {
        QuorvaleNotifications.gameNotificationsManager = this;
        new SceneObject("Notices") { new QuorvaleNotifications() }.Spawn();
        host.Frame();
        // Done before the data is set, so the notices cannot depend on listeners registered up to
        // here.
        State.RemoveAllListeners(); // as when the player leaves the town
        State.champions.Set(
            new()
            {
                ["a"] = new() { Name = "Orrin" },
                ["b"] = new() { Name = "Shh" },
            }
        );
        // The rows are out of order on purpose of the check: notices come by time, "b" before "a".
        // "sold" has no champion in the state and gets none.
        State.training.Set(
            new()
            {
                Training =
                [
                    new() { Champion = "a", DateToFinish = "2030-01-01T11:59:00Z" },
                    new() { Champion = "sold", DateToFinish = "2030-01-01T12:00:10Z" },
                    new() { Champion = "a", DateToFinish = "2030-01-01T12:00:30Z" },
                    new() { Champion = "b", DateToFinish = "2030-01-01T12:00:20Z" },
                    new() { Champion = "b", DateToFinish = "2030-01-01T12:00:05Z" },
                ],
            }
        );
        // Stops just short of 12:00:20; the 12 seconds after it pass 12:00:30.
        host.Run(19);
        Assert.Empty(seen);
        host.Run(12);
        Assert.Equal(["Training Finished: Shh has finished training", "Training Finished: Orrin has finished training"], seen);
    }
}
