// What the tables say about an item.
static class ItemTexts
{
    // An opponent's item stays a secret until its legend has fetched it.
    public static string Describe(Unit.InventoryItem item, Unit owner) =>
        ItemIcons.IsKnown(owner, item.hasBeenPickedUp)
            ? Describe(Tuner.itemIdToNameMap.GetValueOrDefault(item.id, ""), isWaiting: !item.hasBeenPickedUp)
            : "";

    // For a tooltip. `item` is the item's name in the tables; `isWaiting` that its legend has yet to fetch it.
    public static string Describe(string item, bool isWaiting = false)
    {
        var record = Tuner.Section("items")[item];
        return CustomTooltip.Headed(
            record.Words("name"),
            record.Effects(),
            isWaiting ? Localization.Localize("Waits at the base. It helps once its legend has been there.") : ""
        );
    }
}
