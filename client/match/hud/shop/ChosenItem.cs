// The details of the item selected in the shop: its effects, its components and what it builds into.
public sealed class ChosenItem : Component
{
    public required Label selectedItemText,
        selectedItemDescription,
        selectedItemStatDescription,
        currentCost;
    public required Image selectedItemImage;
    public required InventorySlot[] requiredItems,
        buildsInto;

    // Only for the player's own legends.
    public required SceneObject buyButton;

    int price;

    // `item` is the item's key in the tables.
    public void Show(string item, int price)
    {
        var record = Tuner.Section("items")[item];
        this.price = price;
        selectedItemText.Text = record.Words("name");
        selectedItemDescription.Write(record.Words("description"));
        selectedItemStatDescription.Write(record.Effects());
        selectedItemImage.Picture = PictureOf(item);
        currentCost.Text = Amounts.Grouped(price);
        buyButton.Active = UserInterface.instance?.selectedUnit?.isOwnedByUser == true;
        Fill(requiredItems, Shop.PartsOf(item));
        Fill(buildsInto, Tuner.Section("items").Keys.Where(other => Shop.PartsOf(other).Contains(item)));
    }

    // A click on a slot selects its item. Without items the whole row is hidden, including its caption.
    static void Fill(InventorySlot[] slots, IEnumerable<string> items)
    {
        foreach (var slot in slots)
            slot.Owner.Active = false;
        foreach (var (slot, item) in slots.Zip(items))
        {
            int id = (int)Tuner.GetItemParameter(item, "id").Number;
            slot.itemKey = item;
            slot.SwapSprite(PictureOf(item));
            slot.Owner.Button.Action = () => Shop.instance?.SelectItem(id);
            slot.Owner.Active = slot.item.Owner.Active = true;
        }
        slots[0].Owner.Parent!.Parent!.Active = slots[0].Owner.Active;
    }

    static Picture? PictureOf(string item) => AssetCache.GetInventory(Tuner.GetItemParameter(item, "prefab").Text);

    protected override void Step() => currentCost.Color = Game.instance?.gold >= price ? Palette.Gold : Palette.Loss;
}
