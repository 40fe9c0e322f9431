// Opening and closing the shop.
public sealed partial class CommandHud
{
    public void OpenShop()
    {
        if (Game.IsSpectating() || UserInterface.instance is not { } player)
            return;
        // Must come before ShowShopButton, which reads it to choose between caption and light.
        isShopping = true;
        isBuyPanelOpen = false;
        isSellPanelOpen = false;
        ResetSlots();
        CommandWheel.instance?.CloseMenu();
        Hud.instance?.chatPanel?.Owner.Active = false;
        cancelControlling.Active = player.IsControllingUnit();
        if (player.IsControllingUnit())
        {
            Hud.instance?.controlInterface?.SplitDisable();
            if (!QuorvaleSettings.ControlUnitWhileShopping())
            {
                // Remembered before LetGo gives up control, so that CloseShop can hand the same
                // legend back.
                steered = player.controlUnit;
                player.LetGo();
            }
        }
        // An enemy, a unit that is no legend, or no selection at all is replaced by one of the
        // user's legends.
        if (player.selectedUnit is not { isOwnedByUser: true, isChampion: true })
            SelectNearestLegend(player);
        ShowShopButton(closeShopSprite);
        Tracker.Track(Event.command_open_shop);
        Shop.instance?.Open();
    }

    void ShowShopButton(Picture face)
    {
        shopButtonImage.Picture = face;
        translatedText.Active = !isShopping;
        shopButtonHighlight.Enabled = isShopping;
    }

    static void SelectNearestLegend(UserInterface player)
    {
        // Without a camera the origin is used. If the user has no existing legend, MinBy yields
        // null and the selection stays as it is.
        var middle = Camera.Main?.Owner.Position.AsVector2() ?? default;
        var legends = Game.instance!.legendsOwnedByUser.Values.Where(legend => legend.Exists());
        if (legends.MinBy(legend => Vector2.DistanceSquared(legend.position, middle)) is { } nearest)
            player.SelectUnit(nearest, justFollow: false, forceControlToEnd: true);
    }

    /// <summary>
    /// Also called by CommandHud's FirstStep to set the closed state, so it must work when nothing
    /// was open.
    /// </summary>
    public void CloseShop()
    {
        isShopping = false;
        HideBuyWindow();
        ResetSlots();
        ShowShopButton(openShopSprite);
        // Control taken while shopping has precedence. Otherwise the remembered legend is steered
        // again, provided that it is alive and still selected.
        if (UserInterface.instance?.IsControllingUnit() == true)
            Hud.instance?.controlInterface?.FullEnable();
        else if (steered is { isDead: false } && UserInterface.instance?.selectedUnit == steered)
            steered.ControlCommand(steered.id);
        // Cleared in every case, or a later closing could seize a legend from an earlier visit.
        steered = null;
    }

    void ResetSlots()
    {
        // An index of -1 highlights no slot.
        hudProfileDisplay.UpdateInventoryHighlight(-1);
        hudProfileDisplay.ResetInventorySlotAnimations();
    }

    public void ShowBuyWindow() => isBuyPanelOpen = true;

    public void HideBuyWindow()
    {
        isBuyPanelOpen = false;
        Shop.instance?.DeselectItem();
    }

    // Opens the sell panel for an inventory slot of the selected legend.
    public void ShowSellWindow(int index)
    {
        // Only the upper bound is checked; the slot buttons pass indices from 0, and clicking an
        // empty slot beyond the inventory ends here.
        if (UserInterface.instance?.selectedUnit is not { } unit || index >= unit.inventory.Count)
            return;
        var item = unit.inventory[index];
        if (!ItemIcons.IsKnown(unit, item.hasBeenPickedUp))
            return;
        inventoryItem?.SelectItem(item.id);
        // OpenShop clears the highlight and isSellPanelOpen, so both are set after it. It may also
        // select another unit, hence the comparison that follows.
        OpenShop();
        hudProfileDisplay.UpdateInventoryHighlight(UserInterface.instance.selectedUnit == unit ? index : -1); // not for an enemy's item
        isSellPanelOpen = true;
    }

    /// <summary>
    /// The shop itself stays open.
    /// </summary>
    public void HideSellWindow()
    {
        isSellPanelOpen = false;
        hudProfileDisplay.UpdateInventoryHighlight(-1);
    }

    public void HideStopControllingButton() => cancelControlling.Active = false;
}
