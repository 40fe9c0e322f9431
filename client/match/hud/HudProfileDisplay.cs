/// The selected unit's card.
public class HudProfileDisplay : Component
{
    public void NewItemPurchase(int item, int slot) { }

    public void SetupStrategyLaneMenu() { }

    public void UpdateInventory(bool isEnemy) { }
}
