// Builds the panel for selling an item.
static class SellPanel
{
    public static SceneObject Create(Place place)
    {
        SceneObject picture = ItemPanel.Picture(),
            title = ItemPanel.Title(),
            description = ItemPanel.Paragraph(Palette.Second),
            worth = Texts.Name("", Place.Right(0, 0, 100, 20), TextAlign.Right, Palette.Gold),
            price = ItemPanel.Number(),
            sell = Buttons.Second("SELL", Place.Right(0, 0, 112, 56));
        var item = new InventoryItem
        {
            title = title.Label,
            description = description.Label,
            price = worth.Label,
            sellPrice = price.Label,
            icon = picture.Image,
            sellPanel = ItemPanel.Price(price, sell),
        };
        sell.Button.Action = item.SellItem;
        var value = ItemPanel.Line("Value", 20, Texts.Caption("PRICE", Place.Left(0, 0, 100, 20)), worth);
        return ItemPanel.Create("Own Item", place, item, ItemPanel.Header(picture, title), description, value, item.sellPanel);
    }
}
