// Item prices for the selected legend.
public sealed partial class Shop
{
    static int PriceOf(string item) =>
        ReducedCostBasedOnOwnedItems(item, UserInterface.instance?.selectedUnit?.inventory.Select(owned => owned.id) ?? []);

    // Subtracts the cost of each component that the legend owns.
    public static int ReducedCostBasedOnOwnedItems(string itemName, IEnumerable<int> itemsOwned)
    {
        List<string> owned = [.. itemsOwned.Select(id => Tuner.itemIdToNameMap.GetValueOrDefault(id, ""))];
        return ReducedCostBasedOnDecomposedItems(PartsOf(itemName), owned, CostOf(itemName));
    }

    static int ReducedCostBasedOnDecomposedItems(IEnumerable<string> components, List<string> owned, int cost) =>
        cost - Match.GetOwnedParts(components, owned, part => part, PartsOf).Sum(CostOf);

    static int CostOf(string item) => (int)Tuner.GetItemParameter(item, "cost").Number;

    // The names of the item's components.
    internal static IEnumerable<string> PartsOf(string item) => Tuner.GetItemParameter(item, "requires").Items.Select(part => part.Text!);
}
