/*
 * Adds up a legend's experience and turns the total into levels through the table
 * `LevelExperience`, which holds totals, not steps. Both `Reach` and `Learn` raise levels by the
 * same loop, which refreshes the legend's stats after each one.
 */
namespace Quorvale.Battlefield;

// Experience, and the levels that it brings.
sealed class Growth(Legend legend)
{
    readonly GameRules rules = legend.Battle.Rules.Game;

    public int Level { get; private set; } = 1;
    public float Experience { get; private set; }

    public bool IsMaxLevel => Level == rules.MaxLevel;

    // Share of the way to the next level.
    public float Progress => IsMaxLevel ? 1 : (Experience - Needed(Level)) / (Needed(Level + 1) - Needed(Level));

    /// <summary>
    /// Grants only the missing experience, so a level already reached changes nothing.
    /// </summary>
    public void Reach(int level) => Learn(MathF.Max(0, Needed(Math.Clamp(level, 1, rules.MaxLevel)) - Experience));

    public void Learn(float experience)
    {
        Experience += experience;
        while (!IsMaxLevel && Experience >= Needed(Level + 1))
        {
            Level++;
            legend.RefreshAndGain();
        }
    }

    float Needed(int level) => rules.LevelExperience[level - 1];
}
