// Short notifications, the newest at the bottom. They fade after a while, sooner when there are many.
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

    // The message is in the player's language already, and may hold a name. A warning stands out from the other lines.
    public void NewInfo(string message, bool isWarning = false) => Add(InfoNotification.Create(message, Owner.Size.X, isWarning));

    // A notification of two icons, such as a legend and the item it bought. The adjustments enlarge them, in canvas units.
    public void NewInfo(Picture? leftSide, Picture? rightSide, Vector2 leftWidthAdjust = default, Vector2 rightWidthAdjust = default) =>
        Add(InfoNotification.Create(leftSide, rightSide, leftWidthAdjust, rightWidthAdjust));

    void Add(SceneObject notice)
    {
        Owner.Add(notice);
        notifications.Add(notice.Find<InfoNotification>()!);
        for (int i = 0; i < notifications.Count - maxVisibleNotifications; i++)
            notifications[i].ChangeFadeSpeed();
    }

    public void RemoveNotification(InfoNotification note)
    {
        notifications.Remove(note);
        note.Owner.Destroy();
    }
}
