/// The notifications of the desktop, which players see wherever they are.
public interface INotifications
{
    void Show(string title, string text);
}
