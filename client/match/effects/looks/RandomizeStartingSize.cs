public sealed class RandomizeStartingSize : Component
{
    // A fraction of the size, not a percentage.
    public float maxPercentDifference;

    protected override void FirstStep()
    {
        float size = Owner.LocalScale.X;
        Owner.LocalScale = new(size * (1 + Dice.Between(-maxPercentDifference, maxPercentDifference)));
    }
}
