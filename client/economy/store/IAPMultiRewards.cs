/// <summary>The contents of a starter pack, side by side.</summary>
public sealed class IAPMultiRewards : Component
{
    public required Label lootboxText,
        coinText,
        gemText;

    public static SceneObject Create(Place place)
    {
        // The order matters: the labels are picked out below by index, 0 for loot boxes, 1 for
        // coins, 2 for gems.
        SceneObject[] entries = [Entry("loot-box"), Entry("coin"), Entry("gem")];
        var row = Stacks.Row("Rewards", place, Space.Medium, entries);
        row.Add(
            new IAPMultiRewards
            {
                lootboxText = entries[0].Label,
                coinText = entries[1].Label,
                gemText = entries[2].Label,
            }
        );
        return row;
    }

    static SceneObject Entry(string icon)
    {
        var amount = Texts.Name("", Place.Center(0, 24), size: 17);
        amount.Label.Fit = Fit.Width;
        var entry = Stacks.Row(icon, Place.Center(0, 30), Space.Tiny, Kit.Icon(icon, Place.Center(30, 30)), amount);
        // The entry is as wide as its icon and number together, so "x5" and a much longer amount
        // both sit close to their icon.
        entry.Find<Row>()!.Fit = Fit.Width;
        return entry;
    }

    /// <summary>
    /// Writes all three entries and hides none. The card passes 0 for contents the pack lacks.
    /// </summary>
    public void SetRewards(int lootboxes, int coins, int gems)
    {
        lootboxText.Text = Amounts.Times(lootboxes);
        coinText.Text = Amounts.Times(coins);
        gemText.Text = Amounts.Times(gems);
    }
}
