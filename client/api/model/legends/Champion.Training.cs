namespace Quorvale.Api.Model;

// Training costs, durations and totals.
public partial class Champion
{
    public const float TRAINING_LEVELS = 100;

    // Duration of the first and of the last level, in seconds.
    public const float MIN_TRAINING_TIME = 20;
    public const float MAX_TRAINING_TIME = 3 * 24 * 60 * 60;

    // The factor by which each level takes longer than the one before.
    public static readonly float GEOMETRIC_RATIO = MathF.Pow(MAX_TRAINING_TIME / MIN_TRAINING_TIME, 1 / TRAINING_LEVELS);

    // Rounded down in single precision, like the levels of `AttributeLevel`.
    public static int GetTotalTrainingPointsSpent(Champion legend) =>
        legend.NamedAttributes().Sum(attribute => (int)MathF.Floor((float)(attribute.Current!.Value * 100)));

    public static int GetTotalTrainingPointsPossible() => Training.MAX_TRAINING_LEVELS;

    // 1 means fully trained.
    public static float GetRating(Champion legend) => GetTotalTrainingPointsSpent(legend) / (float)GetTotalTrainingPointsPossible();

    public static int GetCoinCostForTrainingAttributeLevel(int level) => 100 * level;

    public static int GetGemCostForSkippingTime(int seconds) => Math.Max(1, (int)MathF.Pow(seconds / 60f, 0.74935174f));

    // In seconds.
    public static int GetTimeForTrainingLevel(int level) => (int)MathF.Ceiling(MIN_TRAINING_TIME * MathF.Pow(GEOMETRIC_RATIO, level));

    internal IEnumerable<ChampionStats> NamedAttributes() =>
        from attribute in Tuner.Section("attributes").Keys
        where Tuner.HasAttributeParameter(attribute, "name")
        select TrainingMenu.GetStatValue(this, attribute);
}
