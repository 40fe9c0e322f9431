// An item of the shop, or of the selected legend's inventory.
public sealed class SandboxShopItem : Component
{
    public const float Size = 50;

    /// <summary>
    /// -1 until Show is called. BuyItem and RemoveItem pass on whatever is here when they are
    /// pressed.
    /// </summary>
    public int itemId = -1;
    public required Image itemImage;

    public static SceneObject Create()
    {
        var item = new SandboxShopItem { itemImage = new() { KeepsAspect = true } };
        return new("Item", Place.Center(Size, Size))
        {
            Kit.Piece("slot"),
            item,
            new QuorvaleButton(),
            new SceneObject("Picture", Place.Fill(6, 6, 6, 6)) { item.itemImage },
        };
    }

    public void Show(int id)
    {
        itemId = id;
        // Legends keep items by id, but the parameters are found by name. An id missing from the
        // map gives an empty name here and does not throw.
        string item = Tuner.itemIdToNameMap.GetValueOrDefault(id, "");
        Owner.Name = item;
        itemImage.Picture = AssetCache.GetInventory(Tuner.GetItemParameter(item, "prefab").Text);
    }

    public void BuyItem() => SandboxManager.instance?.AddItem(itemId);

    public void RemoveItem() => SandboxManager.instance?.RemoveItem(itemId);
}
