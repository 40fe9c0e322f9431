/// How the panel of the item that the player thinks of buying is put together.
static class ChosenItemPanel
{
    const float Slot = 40,
        SlotGap = 4;

    const int MostUses = 3;

    public static SceneObject Create(Place place)
    {
        SceneObject picture = ItemPanel.Picture(),
            title = ItemPanel.Title(),
            stats = ItemPanel.Paragraph(Palette.Gain),
            description = ItemPanel.Paragraph(Palette.Second),
            price = ItemPanel.Number(),
            buy = Buttons.Main("BUY", Place.Right(0, 0, 112, 56), () => Shop.instance?.BuyItem());
        InventorySlot[] parts = [.. Slots(2)],
            uses = [.. Slots(MostUses)];
        var item = new ChosenItem
        {
            title = title.Label,
            description = description.Label,
            statsDescription = stats.Label,
            cost = price.Label,
            icon = picture.Image,
            requiredItems = parts,
            buildsInto = uses,
            buyButton = buy,
        };
        return ItemPanel.Create("Chosen Item", place, item, picture, title, stats, description, Family("MADE OF", parts), Family("BECOMES", uses), ItemPanel.Price(price, buy));
    }

    static IEnumerable<InventorySlot> Slots(int count) =>
        Enumerable.Range(0, count).Select(_ => InventorySlot.Create(Place.Center(Slot, Slot)).Find<InventorySlot>()!);

    static SceneObject Family(string term, InventorySlot[] slots)
    {
        var row = new SceneObject("Slots", Place.Right(0, 0, MostUses * (Slot + SlotGap) - SlotGap, Slot)) { new Row { Spacing = SlotGap } };
        foreach (var slot in slots)
            row.Add(slot.Owner);
        return ItemPanel.Line(term, Slot, Texts.Caption(term, Place.Left(0, 0, 72, Slot)), row);
    }
}
