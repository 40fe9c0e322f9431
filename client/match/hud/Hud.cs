/// What lies over the battlefield during a match.
public class Hud : Component
{
    public static Hud? instance;

    public ServerMessagePanel? messageOverlay;
}
