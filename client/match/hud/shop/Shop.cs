// The shop, which sells items to the selected legend.
public sealed partial class Shop : SingleComponent<Shop>
{
    const string Recommended = "Recommended";

    public required CategoryButton[] toggleButtons;

    // One of the two is shown: the recommended items, or all items of a category.
    public required SceneObject recommendedItemsPanel,
        allItemsPanel;
    public required ShopItemCard[] recommendedStartingItemButtons,
        recommendedEndItemButtons;

    // The selected item's details.
    public required ChosenItem selectedItem;

    public string Category { get; private set; } = Recommended;

    // Item id, -1 for none.
    public int selectedKey { get; private set; } = -1;

    protected override void Step()
    {
        if (CommandHud.instance is { } hud)
            hud.cancelControlling.Active = hud.isShopping && UserInterface.instance?.IsControllingUnit() == true;
    }

    public void Open() => SelectCategoryButton(Recommended);

    public void SelectCategoryButton(string category) => SelectCategory(category, shouldDeselect: true);

    public void SelectCategory(string category, bool shouldDeselect)
    {
        if (CommandHud.instance is not { } hud)
            return;
        Category = category;
        foreach (var button in toggleButtons)
            button.IsChosen = button.Owner.Name == category;
        recommendedItemsPanel.Active = category == Recommended;
        allItemsPanel.Active = category != Recommended;
        if (category == Recommended)
            ShowRecommended(hud.itemsInOrder);
        else
            ShowKind(category, hud.itemsInOrder);
        if (shouldDeselect)
            hud.HideBuyWindow();
    }

    void ShowKind(string category, List<CommandHud.ItemButton> items)
    {
        foreach (var item in items)
        {
            item.button.Active = item.category == category;
            if (item.button.Active)
                item.button.Find<ShopItemCard>()!.cost = PriceOf(item.itemKey);
        }
    }

    // A second click on the same item deselects it.
    public void SelectItem(int key)
    {
        if (CommandHud.instance is not { } hud || !Tuner.itemIdToNameMap.TryGetValue(key, out string? item))
            return;
        if (key == selectedKey)
        {
            hud.HideBuyWindow();
            return;
        }
        hud.HideSellWindow();
        hud.ShowBuyWindow();
        selectedKey = key;
        selectedItem.Show(item, PriceOf(item));
        DoubleClick.TakeSecond(Owner); // it would deselect the item, or hit a button of its details
    }

    // Selects one of the components of the selected item.
    public void SelectRequiredItem(int index)
    {
        if (Tuner.itemIdToNameMap.TryGetValue(selectedKey, out string? item) && PartsOf(item).ElementAtOrDefault(index) is { } part)
            SelectItem((int)Tuner.GetItemParameter(part, "id").Number);
    }

    // Whether the player can pay for the selected item.
    public bool CanBuy() => Tuner.itemIdToNameMap.TryGetValue(selectedKey, out string? item) && PriceOf(item) <= Game.instance?.gold;

    public void DeselectItem() => selectedKey = -1;

    // Only sends the request; the server checks it.
    public void BuyItem()
    {
        if (!Tuner.itemIdToNameMap.TryGetValue(selectedKey, out string? item))
            return;
        UserInterface.instance?.BuyItem(selectedKey);
        if (!Tuner.GetItemParameter(item, "use").Exists) // many want several potions at once
            DoubleClick.TakeSecond(Owner); // it would buy the same once more
    }

    // Called when another legend is selected or its inventory changes.
    public void Refresh()
    {
        if (CommandHud.instance?.isShopping != true)
            return;
        SelectCategory(Category, shouldDeselect: false);
        if (Tuner.itemIdToNameMap.TryGetValue(selectedKey, out string? item))
            selectedItem.Show(item, PriceOf(item));
    }
}
