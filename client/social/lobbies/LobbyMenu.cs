// A custom match before it starts.
public class LobbyMenu : OverlayContentMenu
{
    public static LobbyMenu? instance;
}
