// The notifications of the desktop, which players see wherever they are.
public interface INotifications
{
    // The channel names what kind of news it is, and its icon.
    void Show(string channel, string title, string text);
}
