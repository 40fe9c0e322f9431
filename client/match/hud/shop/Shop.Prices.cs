// Item prices for the selected legend.
public sealed partial class Shop
{
    static int PriceOf(string item) =>
        ReducedCostBasedOnOwnedItems(item, UserInterface.instance?.selectedUnit?.inventory.Select(owned => owned.id) ?? []);

    // Subtracts the cost of each component that the legend owns. For a missing component, its own components count in the same way.
    public static int ReducedCostBasedOnOwnedItems(string itemName, IEnumerable<int> itemsOwned)
    {
        int cost = CostOf(itemName);
        List<string> owned = [.. itemsOwned.Select(id => Tuner.itemIdToNameMap.GetValueOrDefault(id, ""))],
            missing = [.. PartsOf(itemName)];
        while (missing.Count > 0)
        {
            foreach (string part in owned.FindAll(missing.Remove))
            {
                cost -= CostOf(part);
                owned.Remove(part);
            }
            missing = [.. missing.SelectMany(PartsOf)];
        }
        return cost;
    }

    static int CostOf(string item) => (int)Tuner.GetItemParameter(item, "cost").Number;

    // The names of the item's components.
    internal static IEnumerable<string> PartsOf(string item) => Tuner.GetItemParameter(item, "requires").Items.Select(part => part.Text!);
}
