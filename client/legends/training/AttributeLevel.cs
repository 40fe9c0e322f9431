// A legend's level in one attribute. `Current` is 0.01 at level 0 and grows by `Step` with each level.
// The rounding is done in single precision, in which 0.29 × 100 is 29.
readonly record struct AttributeLevel(double Current)
{
    const double Step = 0.01;
    const int Highest = 100;

    public static AttributeLevel Of(Champion legend, string attribute) => new(TrainingMenu.GetStatValue(legend, attribute).Current ?? 0);

    public int Shown => (int)MathF.Round((float)(Current * 100 - 1));
    public bool IsMaxed => Shown >= Highest;

    // The levels before and after one more training.
    public int Before => After - 1;
    public int After => (int)MathF.Ceiling((float)(Current * 100));

    public AttributeLevel Next => new(Math.Round(Current + Step, 2));

    // What training one more level costs.
    public int CoinCost => Champion.GetCoinCostForTrainingAttributeLevel((int)MathF.Round((float)(Current * 100)));
}
