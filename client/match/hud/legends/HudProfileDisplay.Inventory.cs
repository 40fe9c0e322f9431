// The items of the selected unit.
public partial class HudProfileDisplay
{
    public required InventorySlot[] inventorySlots;

    // The parent of the slots. Shown only for legends.
    public required SceneObject inventory;

    List<Unit.InventoryItem>? previousInventory;

    // A unit's inventory list is replaced on every change, so comparing references is enough.
    public void UpdateInventory()
    {
        if (UserInterface.instance?.selectedUnit is not { } unit || unit.inventory == previousInventory)
            return;
        previousInventory = unit.inventory;
        for (int i = 0; i < inventorySlots.Length; i++)
        {
            inventorySlots[i].item.Owner.Active = i < unit.inventory.Count;
            if (i < unit.inventory.Count)
                Show(inventorySlots[i], unit.inventory[i], unit);
        }
    }

    static void Show(InventorySlot slot, Unit.InventoryItem item, Unit owner)
    {
        slot.itemKey = ItemIcons.IsKnown(owner, item.hasBeenPickedUp) ? Tuner.itemIdToNameMap.GetValueOrDefault(item.id) : null;
        slot.SwapSprite(ItemIcons.Of(item.id, owner, item.hasBeenPickedUp));
        slot.SwapColor(item.hasBeenPickedUp);
    }

    // Flies a bought item into its slot. `slotID` counts from 1.
    public void NewItemPurchase(int itemID, int slotID)
    {
        if (slotID > 0 && slotID <= inventorySlots.Length)
            inventorySlots[slotID - 1].PlayNewPurchase(itemID);
    }

    // -1 for none.
    public void UpdateInventoryHighlight(int index)
    {
        for (int i = 0; i < inventorySlots.Length; i++)
            inventorySlots[i].highlight.Owner.Active = i == index;
    }

    public void ResetInventorySlotAnimations()
    {
        foreach (var slot in inventorySlots)
            slot.ResetBounce();
    }
}
