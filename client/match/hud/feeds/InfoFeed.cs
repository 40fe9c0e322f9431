// Short news of the match, the newest at the lower end. They go by themselves, and sooner when there are many.
public sealed class InfoFeed : Component
{
    const int maxVisibleNotifications = 3;

    readonly List<InfoNotification> notifications = [];

    public static SceneObject Create(float width) =>
        new("News", Place.Center(width, 0))
        {
            new Group { BlocksInput = false },
            new InfoFeed(),
            new Column { Spacing = 4, Fit = Fit.Height },
        };

    public void NewInfo(string message) => Add(InfoNotification.Create(message, Owner.Size.X));

    // Who, and what.
    public void NewInfo(Picture? leftSide, Picture? rightSide) => Add(InfoNotification.Create(leftSide, rightSide));

    void Add(SceneObject notice)
    {
        Owner.Add(notice);
        notifications.Add(notice.Find<InfoNotification>()!);
        for (int i = 0; i < notifications.Count - maxVisibleNotifications; i++)
            notifications[i].FadeFaster();
    }

    public void RemoveNotification(InfoNotification note)
    {
        notifications.Remove(note);
        note.Owner.Destroy();
    }
}
