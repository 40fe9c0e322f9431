// What suits the selected legend: for the start, and for later.
public sealed partial class Shop
{
    // From this price on an item is for later.
    const int EndGameCost = 500;

    void ShowRecommended(IEnumerable<CommandHud.ItemButton> all)
    {
        var items = all.Where(item => IsItemRecommendedForSelectedUnit(item.itemKey)).ToLookup(item => item.cost < EndGameCost);
        Fill(recommendedStartingItemButtons, items[true]);
        Fill(recommendedEndItemButtons, items[false]);
    }

    static void Fill(ShopItemCard[] cards, IEnumerable<CommandHud.ItemButton> items)
    {
        // those that stay are not switched off in between: a press on one of them would be lost
        foreach (var card in cards.Skip(items.Count()))
            card.Owner.Active = false;
        foreach (var (card, item) in cards.Zip(items))
        {
            (card.itemKey, card.item.Picture, card.cost) = (item.id, item.sprite, PriceOf(item.itemKey));
            (card.Owner.Name, card.Owner.Active) = (item.button.Name, true);
        }
    }

    public static bool IsItemRecommendedForSelectedUnit(string item) =>
        UserInterface.instance?.selectedUnit is { } unit
        && (item is "healthPot" or "boots" || BestFor(unit).Any(best => best.Text == item));

    static IEnumerable<Json> BestFor(Unit unit) => Tuner.GetUnitParameter(unit.TunedClass, "items")["best"].Items;
}
