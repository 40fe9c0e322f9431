// The details of an item that a legend carries, with the button that sells it.
public sealed class InventoryItem : Component
{
    // The fraction of the price that selling returns.
    const float SellShare = 0.6f;

    public required Label title,
        description,
        price,
        sellPrice;
    public required Image icon;
    public required SceneObject sellPanel;

    int itemId = -1;

    public void SelectItem(int key)
    {
        string item = Tuner.itemIdToNameMap.GetValueOrDefault(key, "");
        Json Of(string parameter) => Tuner.GetItemParameter(item, parameter);

        itemId = key;
        title.Text = Of("name").Text ?? "";
        description.Text = Of("description").Text ?? "";
        icon.Picture = AssetCache.GetInventory(Of("prefab").Text);
        price.Text = Money.Written((int)Of("cost").Number);
        sellPanel.Active = UserInterface.instance?.selectedUnit?.isOwnedByUser == true;
        sellPrice.Text = Money.Written((int)(Of("cost").Number * SellShare));
    }

    public void SellItem()
    {
        UserInterface.instance?.SellItem(itemId);
        CommandHud.instance?.HideSellWindow();
    }
}
