// Spreads the store's shelves over a screen that is higher than they need.
sealed class ShelfGaps(Column shelves) : Component
{
    protected override void LateStep()
    {
        float spare = Owner.Parent!.Size.Y;
        int gaps = Owner.Children.Count + 1;
        for (int i = 0; i < Owner.Children.Count; i++)
            spare -= Owner.Children[i].Size.Y;
        float gap = Math.Clamp(MathF.Floor(spare / gaps), Space.Medium, Space.Huge);
        if (shelves.Spacing == gap)
            return;
        shelves.Spacing = gap;
        shelves.Padding = new(0, gap);
    }
}
