// Sells an item without further ado, apart from the legend's slots.
public sealed class SellMenu : Component
{
    public required Label selectedItemText,
        selectedItemDescription;

    // -1 for none.
    int selectedKey = -1;

    /// <summary>
    /// Only remembers the item and shows its texts; nothing is sent before SellItem.
    /// </summary>
    public void SelectItem(int key)
    {
        var item = Tuner.Section("items")[Tuner.itemIdToNameMap.GetValueOrDefault(key, "")];
        Log.Debug($"Select: {key}");
        selectedKey = key;
        selectedItemText.Text = item.Words("name");
        selectedItemDescription.Text = item.Words("description").Unescape();
    }

    /// <summary>
    /// Does nothing without a chosen item or a selected legend. The legend is read at this moment,
    /// so the request names the one selected now, not the one selected when the item was chosen.
    /// </summary>
    public void SellItem()
    {
        if (selectedKey == -1 || UserInterface.instance?.selectedUnit is not { } unit)
            return;
        Log.Debug($"Sell item: {selectedKey}");
        SFSManager.Send("s", new Fields(2).Put("itemId", selectedKey).Put("unitId", unit.id));
    }
}
