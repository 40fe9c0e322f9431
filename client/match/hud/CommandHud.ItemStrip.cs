// The shop's list of all items.
public sealed partial class CommandHud
{
    // `button` is the item's card, `cost` its full price.
    public sealed record ItemButton(SceneObject button, string itemKey, string category, int cost, int id, Picture? sprite);

    // The parent of the item cards.
    public SceneObject? itemStrip;

    // By the item's name in the tables.
    public readonly Dictionary<string, ItemButton> itemButtonMap = [];

    // Sorted by price, then by the number of words in the name, then by name.
    public readonly List<ItemButton> itemsInOrder = [];

    void BuildItemStrip()
    {
        foreach (var (id, key) in Tuner.itemIdToNameMap)
            itemButtonMap[key] = MakeButton(id, key);
        var byCost = itemButtonMap.Values.OrderBy(item => item.cost);
        itemsInOrder.AddRange(byCost.ThenBy(item => item.button.Name.Count(' '.Equals)).ThenBy(item => item.button.Name));
        foreach (var item in itemsInOrder)
            itemStrip?.Add(item.button);
    }

    static ItemButton MakeButton(int id, string key)
    {
        Json Of(string parameter) => Tuner.GetItemParameter(key, parameter);

        int cost = (int)MathF.Round(Of("cost").Number);
        var sprite = AssetCache.GetInventory(Of("prefab").Text);
        sprite?.PrepareFor(ShopItemCard.PictureSize, priority: 1); // or the shop would open with empty cards
        return new(ShopItemCard.CreateWide(id, Of("name").Text ?? key, sprite), key, Of("category").Text ?? "", cost, id, sprite);
    }
}
