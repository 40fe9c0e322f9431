// Builds the panel for the item selected in the shop.
static class ChosenItemPanel
{
    const float Slot = 38;

    /// <summary>
    /// These limit what is shown, not what an item may have: ChosenItem.Fill pairs slots with items
    /// and drops the rest. Of five upgrades, the first three appear.
    /// </summary>
    const int MaxComponents = 2,
        MaxUpgrades = 3;

    public static SceneObject Create(Place place)
    {
        SceneObject picture = ItemPanel.Picture(),
            title = ItemPanel.Title(),
            stats = ItemPanel.Effects(),
            description = ItemPanel.Description(),
            price = ItemPanel.Number(),
            buy = Buttons.Main("BUY", Place.Right(0, 0, 112, 56), () => Shop.instance?.BuyItem());
        SceneObject[] parts = Slots(MaxComponents),
            uses = Slots(MaxUpgrades);
        // The component gets references to the labels, image and slots made above, and the same
        // objects are then laid out below. ChosenItem.Show only changes their content, so nothing
        // is rebuilt when another item is selected.
        var item = new ChosenItem
        {
            selectedItemText = title.Label,
            selectedItemDescription = description.Label,
            selectedItemStatDescription = stats.Label,
            currentCost = price.Label,
            selectedItemImage = picture.Image,
            requiredItems = parts.Each<InventorySlot>(),
            buildsInto = uses.Each<InventorySlot>(),
            buyButton = buy,
        };
        // The name is part of the path by which ShopScreen's animation finds this panel, so both
        // must change together.
        return ItemPanel.Create(
            "Chosen Item",
            place,
            item,
            ItemPanel.Header(picture, title),
            stats,
            description,
            RelatedItems("MADE OF", parts),
            RelatedItems("BECOMES", uses),
            ItemPanel.Price(price, buy)
        );
    }

    static SceneObject[] Slots(int count) => Several.Of(count, () => InventorySlot.Create(Place.Center(Slot, Slot)));

    // The term has the room that the slots leave.
    static SceneObject RelatedItems(string term, SceneObject[] slots)
    {
        // Keep the nesting of slot, row and line: ChosenItem.Fill hides the grandparent of the
        // first slot, which has to be the line with the caption.
        var row = new SceneObject("Slots", Place.Center(0, Slot))
        {
            new Row { Spacing = 2, Fit = Fit.Width },
            slots,
        };
        var line = ItemPanel.Line(term, Slot, Texts.Caption(term, Place.Center(0, Slot)).Wide(), row);
        line.Add(new Row { Spacing = Space.Tiny });
        return line;
    }
}
