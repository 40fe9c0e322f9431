namespace Quorvale.Battlefield;

/// Experience, and the levels that it brings.
sealed class Growth(Legend legend)
{
    readonly GameRules rules = legend.Battle.Rules.Game;

    public int Level { get; private set; } = 1;
    public float Experience { get; private set; }

    public bool IsGrown => Level == rules.MaxLevel;

    /// Share of the way to the next level.
    public float Progress => IsGrown ? 1 : (Experience - rules.LevelExperience[Level - 1]) / (rules.LevelExperience[Level] - rules.LevelExperience[Level - 1]);

    public void Reach(int level) => Learn(MathF.Max(0, rules.LevelExperience[Math.Clamp(level, 1, rules.MaxLevel) - 1] - Experience));

    public void Learn(float experience)
    {
        Experience += experience;
        while (!IsGrown && Experience >= rules.LevelExperience[Level])
        {
            Level++;
            legend.RefreshAndGain();
        }
    }
}
