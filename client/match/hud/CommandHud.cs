/// The panel at the bottom of the match's screen.
public class CommandHud : Component
{
    public static CommandHud? instance;

    public HudProfileDisplay? hudProfileDisplay;
    public HudProfileDisplay? hudProfileDisplayWhenShopNotOpen;

    public StatusEffectPanel? CurrentStatusEffectPanel => null;

    public bool IsShopping() => false;

    public void CloseShop() { }

    /// Another unit was selected.
    public void Setup() { }

    public void HideStopControllingButton() { }

    public void UpdateHudLaneColors() { }
}
