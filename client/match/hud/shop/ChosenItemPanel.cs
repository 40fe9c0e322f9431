// How the panel of the item that the player thinks of buying is put together.
static class ChosenItemPanel
{
    const float Slot = 42;

    const int MostParts = 2,
        MostUses = 3;

    public static SceneObject Create(Place place)
    {
        SceneObject picture = ItemPanel.Picture(),
            title = ItemPanel.Title(),
            stats = ItemPanel.Paragraph(Palette.Gain),
            description = ItemPanel.Paragraph(Palette.Second),
            price = ItemPanel.Number(),
            buy = Buttons.Main("BUY", Place.Right(0, 0, 112, 56), () => Shop.instance?.BuyItem());
        SceneObject[] parts = Slots(MostParts),
            uses = Slots(MostUses);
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
        return ItemPanel.Create(
            "Chosen Item",
            place,
            item,
            ItemPanel.Header(picture, title),
            stats,
            description,
            Family("MADE OF", parts),
            Family("BECOMES", uses),
            ItemPanel.Price(price, buy)
        );
    }

    static SceneObject[] Slots(int count) => Several.Of(count, () => InventorySlot.Create(Place.Center(Slot, Slot)));

    static SceneObject Family(string term, SceneObject[] slots)
    {
        var row = new SceneObject("Slots", Place.Fill())
        {
            new Row { Spacing = 2, Align = Vector2.One },
            slots,
        };
        return ItemPanel.Line(term, Slot, Texts.Caption(term, Place.Left(0, 0, 76, Slot)), row);
    }
}
