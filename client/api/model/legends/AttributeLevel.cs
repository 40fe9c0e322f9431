namespace Quorvale.Api.Model;

// A legend's level in one attribute. `Current` is 0.01 at level 0 and grows by `Step` with each level.
// The rounding is done in single precision, in which 0.29 × 100 is 29.
public readonly record struct AttributeLevel(double Current)
{
    const double Step = 0.01;
    const int Highest = 100;

    public static readonly AttributeLevel Untrained = new(Step),
        FullyTrained = Untrained.Plus(Highest);

    public static AttributeLevel Of(Champion legend, string attribute) =>
        new(legend.Stats?.Find(stat => stat.Name == attribute)?.Current ?? 0);

    public int Shown => (int)MathF.Round((float)(Current * 100 - 1));
    public bool IsMaxed => Shown >= Highest;

    // The levels before and after one more training.
    public int Before => After - 1;
    public int After => (int)MathF.Ceiling((float)(Current * 100));

    public AttributeLevel Next => Plus(1);

    // What training one more level costs, and how many seconds it takes.
    public int CoinCost => Champion.GetCoinCostForTrainingAttributeLevel((int)MathF.Round((float)(Current * 100)));
    public int TrainingSeconds => Champion.GetTimeForTrainingLevel(Shown);

    // In battle the attribute adds this many times what the tuning tables give for it.
    public float Gain => Current > Step ? (float)Current * 100 : 0;

    public AttributeLevel Plus(int levels) => new(Math.Round(Current + levels * Step, 2));
}
