/// Stops nothing, but offers the way out.
public class PauseMenu : Component
{
    public static bool isInGameServerDebugMode;
}
