// Builds the panel for selling an item.
static class SellPanel
{
    public static SceneObject Create(Place place)
    {
        SceneObject picture = ItemPanel.Picture(),
            title = ItemPanel.Title(),
            effects = ItemPanel.Effects(),
            description = ItemPanel.Description(),
            worth = Texts.Name("", Place.Right(0, 0, 100, 20), TextAlign.Right, Palette.Gold),
            price = ItemPanel.Number(),
            sell = Buttons.Second("SELL", Place.Right(0, 0, 112, 56));
        // Mind the crossed names: `worth` shows the item's full price, and `price` the amount that
        // selling it brings.
        var item = new InventoryItem
        {
            title = title.Label,
            effects = effects.Label,
            description = description.Label,
            price = worth.Label,
            sellPrice = price.Label,
            icon = picture.Image,
            sellPanel = ItemPanel.Price(price, sell),
        };
        // Assigned afterwards, because the button has to exist before the component whose method
        // it calls.
        sell.Button.Action = item.SellItem;
        var value = ItemPanel.Line("Value", 20, Texts.Caption("PRICE", Place.Left(0, 0, 100, 20)), worth);
        // The whole price row serves as sellPanel, so for a legend that isn't the player's own
        // both the amount and the button disappear.
        return ItemPanel.Create("Own Item", place, item, ItemPanel.Header(picture, title), effects, description, value, item.sellPanel);
    }
}
