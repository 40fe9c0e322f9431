// Sells an item without further ado, apart from the legend's slots.
public sealed class SellMenu : Component
{
    public required Label selectedItemText,
        selectedItemDescription;

    // -1 for none.
    int selectedKey = -1;

    public void SelectItem(int key)
    {
        string item = Tuner.itemIdToNameMap.GetValueOrDefault(key, "");
        Log.Debug($"Select: {key} {item}");
        selectedKey = key;
        selectedItemText.Text = Tuner.GetItemParameter(item, "name").Text ?? "";
        selectedItemDescription.Text = Tuner.GetItemParameter(item, "description").Text ?? "";
    }

    public void SellItem()
    {
        if (selectedKey == -1 || UserInterface.instance?.selectedUnit is not { } unit)
            return;
        Log.Debug($"Sell item: {selectedKey}");
        SFSManager.Send("s", new Fields(2).Put("itemId", selectedKey).Put("unitId", unit.id));
    }
}
