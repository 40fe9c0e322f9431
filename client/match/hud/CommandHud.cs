/// The panel at the bottom of the match's screen.
public class CommandHud : Component
{
    public static CommandHud? instance;

    public HudProfileDisplay? hudProfileDisplay;
    public HudProfileDisplay? hudProfileDisplayWhenShopNotOpen;

    public void UpdateHudLaneColors() { }
}
