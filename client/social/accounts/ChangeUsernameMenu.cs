// Where players give themselves a name.
public class ChangeUsernameMenu : OverlayContentMenu
{
    public static ChangeUsernameMenu? instance;
}
