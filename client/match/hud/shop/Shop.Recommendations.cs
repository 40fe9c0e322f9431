// The items recommended for the selected legend, for the early and the late game.
public sealed partial class Shop
{
    // Items at this price or above count as late game.
    const int EndGameCost = 500;

    void ShowRecommended(IEnumerable<CommandHud.ItemButton> all)
    {
        var items = all.Where(item => IsItemRecommendedForSelectedUnit(item.itemKey)).ToLookup(item => item.cost < EndGameCost);
        Fill(recommendedStartingItemButtons, items[true]);
        Fill(recommendedEndItemButtons, items[false]);
    }

    static void Fill(ShopItemCard[] cards, IEnumerable<CommandHud.ItemButton> items)
    {
        // cards that stay in use are never deactivated, because that would cancel a press in progress
        foreach (var card in cards.Skip(items.Count()))
            card.Owner.Active = false;
        foreach (var (card, item) in cards.Zip(items))
        {
            card.itemKey = item.id;
            card.item.Picture = item.sprite;
            card.cost = PriceOf(item.itemKey);
            card.Owner.Name = item.button.Name;
            card.Owner.Active = true;
        }
    }

    public static bool IsItemRecommendedForSelectedUnit(string item) =>
        UserInterface.instance?.selectedUnit is { } unit
        && (item is "healthPot" or "boots" || BestFor(unit).Any(best => best.Text == item));

    static IEnumerable<Json> BestFor(Unit unit) => Tuner.GetUnitParameter(unit.TunedClass, "items")["best"].Items;
}
