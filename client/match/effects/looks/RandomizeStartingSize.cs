public sealed class RandomizeStartingSize : Component
{
    // As a share of its size.
    public float maxPercentDifference;

    protected override void FirstStep()
    {
        float size = Owner.LocalScale.X;
        Owner.LocalScale = new(size * (1 + Dice.Between(-maxPercentDifference, maxPercentDifference)));
    }
}
