// Desktop notifications, which are visible outside the game's window.
public interface INotifications
{
    // The channel is the kind of notification and selects its icon.
    void Show(string channel, string title, string text);
}
