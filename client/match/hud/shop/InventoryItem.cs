// The details of an item that a legend carries, with the button that sells it.
public sealed class InventoryItem : Component
{
    public required Label title,
        effects,
        description,
        price,
        sellPrice;
    public required Image icon;
    public required SceneObject sellPanel;

    int itemId = -1;

    public void SelectItem(int key)
    {
        var item = Tuner.Section("items")[Tuner.itemIdToNameMap.GetValueOrDefault(key, "")];
        float cost = item["cost"].Number;
        itemId = key;
        title.Text = item.Words("name");
        effects.Write(item.Effects());
        description.Write(item.Words("description"));
        icon.Picture = AssetCache.GetInventory(item["prefab"].Text);
        price.Text = Amounts.Grouped((int)cost);
        sellPanel.Active = UserInterface.instance?.selectedUnit?.isOwnedByUser == true;
        sellPrice.Text = Amounts.Grouped(Match.GetSellValue(cost));
    }

    public void SellItem()
    {
        UserInterface.instance?.SellItem(itemId);
        DoubleClick.TakeSecond(Owner); // it would hit the battlefield, which closes the shop
        CommandHud.instance?.HideSellWindow();
    }
}
